/*
 * Derives the one screen state to show from the store, the realm and the user's sign-in, without
 * changing them. Rules that hold back the whole app come first, and the choice between guest,
 * sign-in and main app comes last. The same rules can also be asked what follows once the
 * environment has stopped updating, so that a root can be prepared early.
 */
import { startupConfig } from '@/config/device';
import { GuestAccessType } from '@/config/realm';
import { AppScreenState } from '@/config/screens';
import { DeviceInfo } from '@/services/dependencyManager';
import type { RealmData } from '@/services/realm';
import type { RootState } from '@/store';
import { getActiveSession } from '@/store/session/slice';

interface AuthStatus {
  isLoggedIn: boolean;
  isGuest: boolean;
}

/** The state that follows when the environment's set-up stops holding the loader. */
export const getStateAfterEnvironmentSetup: typeof getAppScreenState = (state, ...rest) => {
  // Only this flag is cleared, and in a copy: another reason to wait, such as
  // `showInitialSplashscreen`, still yields LOADER.
  const environment = { ...state.data.environment, isUpdating: false };
  return getAppScreenState({ ...state, data: { ...state.data, environment } }, ...rest);
};

/** The order matters: the first matching rule decides. */
export function getAppScreenState(
  state: RootState,
  realm: RealmData | undefined,
  { isLoggedIn, isGuest }: AuthStatus,
): AppScreenState {
  const { profile, environment } = state.data;
  // Without a realm, guests count as not allowed and no upgrade is demanded.
  const fullGuestAccess = realm?.settings.fullGuestAccess === GuestAccessType.ALLOWED;
  const supportedVersion = realm?.appSettings[startupConfig.os].supportedVersion;

  if (state.theme.setupInProgress) return AppScreenState.THEME_SETUP_LOADER;
  if (
    profile.dependencyManagerIsLoading ||
    environment.isUpdating ||
    profile.showInitialSplashscreen ||
    profile.languageAlignmentIsLoading
  ) {
    return AppScreenState.LOADER;
  }
  if (supportedVersion && isNewerVersion(supportedVersion, DeviceInfo.appVersion)) {
    return AppScreenState.UPGRADE;
  }
  // Precedes the log-out rule, so a log-out that has already produced a guest session does not
  // stay on the loader.
  if (fullGuestAccess && isGuest) return AppScreenState.GUEST;
  if (getActiveSession(state).isLoggingOut) return AppScreenState.LOADER;
  if (!fullGuestAccess && (!isLoggedIn || isGuest)) return AppScreenState.LOGIN;
  return AppScreenState.APP;
}

/** Compares dotted version numbers part by part: 1.10.0 is newer than 1.9.9. */
function isNewerVersion(version: string, baseline: string) {
  const baselineParts = baseline.split('.').map(Number);
  // 4.10.0 against 4.2.1 gives 0, 8, 0, and the first difference that is not zero decides: newer.
  // A part that the baseline lacks counts as 0.
  const differences = version.split('.').map((part, i) => Number(part) - (baselineParts[i] ?? 0));
  return (differences.find(difference => difference !== 0) ?? 0) > 0;
}
