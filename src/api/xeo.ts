import { settings } from '@/config/settings';
import { http } from '@/services/dependencyManager';

/** The companion chat responds with 200 if it accepts the token. */
export const validateXeoToken = (token: string) =>
  http().post(`${settings.companionChat.url}/api/validate-token`, token);
