import { NavigationState } from '@/navigation/NavigationState';
import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { setupTheme } from '@/services/theme';
import { getStore } from '@/store';
import { setToDeviceLanguage } from '@/store/language/actions';

/** Resets the analytics user, the pending navigation, the theme and the language on log-out. */
export async function clearUser() {
  Analytics.manager?.unsetUser();
  NavigationState.resetAppStartCb();
  // A failed theme set-up must not stop the log-out; the current theme stays.
  if (SupportedFeatures.config.enableThemeSetup) await setupTheme().catch(() => {});
  getStore().dispatch(setToDeviceLanguage());
}
