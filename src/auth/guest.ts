import { AuthenticationApi } from '@/api/authentication';
import { GuestAccessType } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getStore } from '@/store';
import { ProfileActions } from '@/store/profile/actions';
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

/**
 * Ends a log-out with a guest session, where the realm allows it. The loader stays until the
 * guest's language is applied, because the main layout would otherwise appear twice.
 */
export async function continueAsGuest(loginAsGuest: () => Promise<void>) {
  if (!areGuestsAllowed()) return;
  const { dispatch } = getStore();
  dispatch(ProfileActions.updateAlignmentPending());
  try {
    await loginAsGuest();
  } catch (error) {
    dispatch(ProfileActions.updateAlignmentFulfilled());
    throw error;
  }
}
