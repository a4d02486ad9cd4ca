import { NavigationState } from '@/navigation/NavigationState';
import { dismissUserOverlays, showSplashScreen } from '@/navigation/overlays';
import { crashReporter } from '@/platform/crashReporter';
import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { setupTheme } from '@/services/theme';
import { getStore } from '@/store';
import { setToDeviceLanguage } from '@/store/language/actions';

let startingLogOut: Promise<void> | undefined;

/**
 * Logs out once the splash covers the app. A call before then, such as a double tap, joins the
 * first one.
 */
export function startLogOut(endSession: () => Promise<void>) {
  startingLogOut ??= showSplashScreen()
    .finally(() => {
      startingLogOut = undefined;
    })
    .then(() => {
      dismissUserOverlays();
      crashReporter.setUser(null);
      return endSession();
    });
  return startingLogOut;
}

/** Resets the analytics user, the pending navigation, the theme and the language on log-out. */
export async function clearUser() {
  Analytics.manager?.unsetUser();
  NavigationState.resetAppStartCb();
  // A failed theme set-up must not stop the log-out; the current theme stays.
  if (SupportedFeatures.config.enableThemeSetup) await setupTheme().catch(() => {});
  getStore().dispatch(setToDeviceLanguage());
}
