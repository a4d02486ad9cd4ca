import { NavigationState } from '@/navigation/NavigationState';
import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import { setupTheme } from '@/services/theme';
import { getStore } from '@/store';
import { setToDeviceLanguage } from '@/store/language/actions';

/** Ends what a log-out leaves of the user outside the store. */
export async function clearUser() {
  Analytics.manager?.unsetUser();
  NavigationState.resetAppStartCb();
  // Signed out all the same, in the colours that are there.
  if (SupportedFeatures.config.enableThemeSetup) await setupTheme().catch(() => {});
  getStore().dispatch(setToDeviceLanguage());
}
