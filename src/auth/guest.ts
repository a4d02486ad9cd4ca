import { AuthenticationApi } from '@/api/authentication';
import { GuestAccessType } from '@/config/realm';
import { NavigationState } from '@/navigation/NavigationState';
import { DependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { sleep } from '@/utils/sleep';
import type { LoginResult } from './acceptTokens';
import { getAuthState } from './storedTokens';

const MAX_ATTEMPTS = 4;
const RETRY_DELAY = 2000;
/** After the last attempt the app runs without a session, so the attempts start over later. */
const NEXT_ROUND_DELAY = 15_000;
let nextRound: ReturnType<typeof setTimeout> | undefined;

export const areGuestsAllowed = () =>
  DependencyManager.getRealmData()?.settings.fullGuestAccess === GuestAccessType.ALLOWED;

type OnLoginSuccess = (result: LoginResult) => Promise<void>;

/** Starts a guest session. Rejects after several failures, and then goes on in the background. */
export async function checkIn(onLoginSuccess: OnLoginSuccess) {
  clearTimeout(nextRound);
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
        scheduleNextRound(onLoginSuccess);
        throw error;
      }
      await sleep(RETRY_DELAY);
    }
  }
}

function scheduleNextRound(onLoginSuccess: OnLoginSuccess) {
  clearTimeout(nextRound);
  nextRound = setTimeout(async () => {
    if ((await getAuthState()).isLoggedIn || !areGuestsAllowed()) return;
    // A check-in replaces the root, which would close a half-completed sign-in form.
    if (NavigationState.isModal) scheduleNextRound(onLoginSuccess);
    else checkIn(onLoginSuccess).catch(() => {});
  }, NEXT_ROUND_DELAY);
}
