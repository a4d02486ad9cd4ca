/*
 * Checks the body of a push registration and answers with an empty object; neither the body nor
 * the id in the path is stored.
 */
import * as s from '@/utils/schema';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';

const registrationSchema = s.object({
  deviceToken: s.string,
  deviceType: s.oneOf(['MOBILE', 'TABLET']),
  platformType: s.oneOf(['ANDROID', 'IOS']),
});

/** Accepts push registrations. The messages themselves come from the device page. */
export const push: Domain = ({ sessions }) => ({
  v2(api) {
    api.put('/device/FIREBASE/:id', async request => {
      sessions.getUser(request);
      // A platformType of "WEB", for example, fails the schema.
      if (!s.tryParse(registrationSchema, request.body)) {
        throw new ApiError(400, 'BAD_REQUEST', 'Invalid device registration');
      }
      return {};
    });
  },
});
