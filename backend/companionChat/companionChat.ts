import { settings } from '@/config/settings';
import { ApiError } from '../apiError';
import type { Domain } from '../domain';
import { verifyToken } from '../sessions/jwt';

/** The companion chat's token check; the app signs these tokens itself. */
export const companionChat: Domain = () => ({
  root(app) {
    app.post('/companion-chat/api/validate-token', async ({ body }) => {
      const claims = verifyToken(String(body), settings.companionChat.secret);
      if (!claims?.sub) throw new ApiError(403, 'UNKNOWN_TOKEN', 'Invalid chat token');
      return {};
    });
  },
});
