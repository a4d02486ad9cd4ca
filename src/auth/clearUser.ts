import { NavigationState } from '@/navigation/NavigationState';
import { dismissUserOverlays, showSplashScreen } from '@/navigation/overlays';
import { crashReporter } from '@/platform/crashReporter';
import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { setupTheme } from '@/services/theme';
import { getStore } from '@/store';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { ChromecastCastStates } from '@/store/chromecast/types';
import { setToDeviceLanguage } from '@/store/language/actions';

/** Resolves once the splash covers the app. */
export async function beginLogOut() {
  await showSplashScreen();
  dismissUserOverlays();
  crashReporter.setUser(null);
  endCast();
}

/** Runs before the tokens are cleared, so that a kill cannot leave a signed-out user's cast playing. */
function endCast() {
  const { dispatch, getState } = getStore();
  // A session can expire during the launch, before the cast slice has loaded.
  if (getState().data.chromecast?.castState !== ChromecastCastStates.CONNECTED) return;
  dispatch(ChromecastControllerActions.disconnect());
}

/** Resets the analytics user, the pending navigation, the theme and the language on log-out. */
export async function clearUser() {
  Analytics.manager?.unsetUser();
  NavigationState.resetAppStartCb();
  // A failed theme set-up must not stop the log-out; the current theme stays.
  if (SupportedFeatures.config.enableThemeSetup) await setupTheme().catch(() => {});
  getStore().dispatch(setToDeviceLanguage());
}
