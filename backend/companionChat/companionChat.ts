import { settings } from '@/config/settings';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { readToken } from '../sessions/jwt';

/** The chat beside the video knows its users by tokens that the app signs. */
export const companionChat: Domain = () => ({
  root(app) {
    app.post('/companion-chat/api/validate-token', async ({ body }) => {
      const claims = readToken(String(body), settings.companionChat.secret);
      if (!claims?.sub)
        throw new ApiError(403, 'UNKNOWN_TOKEN', 'The chat does not know this token');
      return {};
    });
  },
});
