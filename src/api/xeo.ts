import { settings } from '@/config/settings';
import { http } from '@/services/dependencyManager';

/** Asks the companion chat whether it takes the user's token. */
export const validateXeoToken = (token: string) =>
  http().post(`${settings.companionChat.url}/api/validate-token`, token);
