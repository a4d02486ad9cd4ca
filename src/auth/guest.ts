import { AuthenticationApi } from '@/api/authentication';
import { GuestAccessType } from '@/config/realm';
import { NavigationState } from '@/navigation/NavigationState';
import { getDefaultTab } from '@/navigation/tabs';
import { navigation } from '@/platform/navigation';
import { DependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getStore } from '@/store';
import { sleep } from '@/utils/sleep';
import type { LoginResult } from './acceptTokens';
import { getAuthState } from './storedTokens';

const MAX_ATTEMPTS = 4;
const RETRY_DELAY = 2000;
/** For the background attempts. The delay doubles, so that a backend that is down is not flooded. */
const INITIAL_BACKGROUND_DELAY = 15_000;
const MAX_BACKGROUND_DELAY = 60_000;
let backgroundAttempt: ReturnType<typeof setTimeout> | undefined;

export const areGuestsAllowed = () =>
  DependencyManager.getRealmData()?.settings.fullGuestAccess === GuestAccessType.ALLOWED;

type OnLoginSuccess = (result: LoginResult) => Promise<void>;

/** Starts a guest session. Rejects after several failures, and then goes on in the background. */
export async function checkIn(onLoginSuccess: OnLoginSuccess) {
  clearTimeout(backgroundAttempt);
  for (let attempt = 1; ; attempt++) {
    try {
      return await startGuestSession(onLoginSuccess);
    } catch (error) {
      if (attempt === MAX_ATTEMPTS) {
        LoggerService.logError({
          message: 'Guest: Cannot create token',
          stackTrace: JSON.stringify({ error: summarizeError(error) }),
        });
        checkInLater(onLoginSuccess);
        throw error;
      }
      await sleep(RETRY_DELAY);
    }
  }
}

/** A check-in replaces the root, which closes every page and video, and opens the default tab. */
export function canReplaceRoot() {
  const { languageAlignmentIsLoading } = getStore().getState().data.profile;
  // Any other root is replaced anyway: a realm that allows guests has no sign-in root.
  if (!NavigationState.isInMainLayout || languageAlignmentIsLoading) return true;
  return navigation.getSelectedTab() === getDefaultTab(true).index && NavigationState.isIdle;
}

async function startGuestSession(onLoginSuccess: OnLoginSuccess) {
  if (!canReplaceRoot()) return checkInLater(onLoginSuccess);
  const tokens = await AuthenticationApi.loginAsGuest();
  // A user who signed in during the request must not be replaced by the guest.
  if ((await getAuthState()).isLoggedIn) return;
  if (!canReplaceRoot()) return checkInLater(onLoginSuccess);
  await onLoginSuccess({ tokens, shouldShowSplashScreen: false });
}

function checkInLater(onLoginSuccess: OnLoginSuccess, delay = INITIAL_BACKGROUND_DELAY) {
  clearTimeout(backgroundAttempt);
  backgroundAttempt = setTimeout(async () => {
    if ((await getAuthState()).isLoggedIn || !areGuestsAllowed()) return;
    startGuestSession(onLoginSuccess).catch(() =>
      checkInLater(onLoginSuccess, Math.min(2 * delay, MAX_BACKGROUND_DELAY)),
    );
  }, delay);
}
