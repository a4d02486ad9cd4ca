import { AuthenticationApi } from '@/api/authentication';
import { GuestAccessType } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import type { LoginResult } from './acceptTokens';
import { getAuthState } from './storedTokens';

const ATTEMPTS = 4;
const PAUSE = 2000;

/** Whether the realm is open to people without an account. */
export const areGuestsAllowed = () =>
  DependencyManager.getRealmData()?.settings.fullGuestAccess === GuestAccessType.ALLOWED;

/** Opens a session for a guest, in a few attempts. */
export async function checkIn(onLoginSuccess: (result: LoginResult) => Promise<void>) {
  for (let attempt = 1; ; attempt++) {
    try {
      const tokens = await AuthenticationApi.loginAsGuest();
      // Whoever has signed in while the backend was slow stays.
      const { isLoggedIn } = await getAuthState();
      if (!isLoggedIn) await onLoginSuccess({ tokens, shouldShowSplashScreen: false });
      return;
    } catch (error) {
      if (attempt === ATTEMPTS) {
        LoggerService.logError({
          message: 'Guest: Cannot create token',
          stackTrace: JSON.stringify({ error: summarizeError(error) }),
        });
        throw error;
      }
      await new Promise(resolve => setTimeout(resolve, PAUSE));
    }
  }
}
