import { AuthenticationApi } from '@/api/authentication';
import { GuestAccessType } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { sleep } from '@/utils/sleep';
import type { LoginResult } from './acceptTokens';
import { getAuthState } from './storedTokens';

const MAX_ATTEMPTS = 4;
const RETRY_DELAY = 2000;

export const areGuestsAllowed = () =>
  DependencyManager.getRealmData()?.settings.fullGuestAccess === GuestAccessType.ALLOWED;

/** Starts a guest session, retrying on failure. */
export async function checkIn(onLoginSuccess: (result: LoginResult) => Promise<void>) {
  for (let attempt = 1; ; attempt++) {
    try {
      const tokens = await AuthenticationApi.loginAsGuest();
      // A user who signed in during the request must not be replaced by the guest.
      const { isLoggedIn } = await getAuthState();
      if (!isLoggedIn) await onLoginSuccess({ tokens, shouldShowSplashScreen: false });
      return;
    } catch (error) {
      if (attempt === MAX_ATTEMPTS) {
        LoggerService.logError({
          message: 'Guest: Cannot create token',
          stackTrace: JSON.stringify({ error: summarizeError(error) }),
        });
        throw error;
      }
      await sleep(RETRY_DELAY);
    }
  }
}
