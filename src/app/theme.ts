import { setDefaultNavigationOptions } from '@/navigation';
import { eventManager } from '@/platform/events';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { restoreTheme, setupTheme, ThemeSetupEvent } from '@/services/theme';
import { getStore } from '@/store';
import { ThemeActions } from '@/store/theme/actions';

/** The realm's own pictures and fonts are there, if only those of last time. */
let isDressed = false;

/** Lets the store know of a theme that is being fetched: the app then shows how far it has come. */
export function watchThemeSetup() {
  const { dispatch } = getStore();
  eventManager.addListener(ThemeSetupEvent.BEGIN, () => dispatch(ThemeActions.setupRequest()));
  eventManager.addListener(ThemeSetupEvent.SUCCESS, () => {
    isDressed = true;
    setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
    dispatch(ThemeActions.setupSuccess());
  });
}

export async function dressAsLastTime() {
  if (SupportedFeatures.config.enableThemeSetup) isDressed = await restoreTheme();
}

/** Rejects when the backend does not send the realm. */
export async function fetchRealmAndTheme(isLaunching: boolean) {
  // Its loader takes the place of all screens, so what is new of a theme waits for the next start.
  const isThemeDue = isLaunching || !isDressed;
  if (SupportedFeatures.config.enableThemeSetup && isThemeDue) await setupTheme();
  else await DependencyManager.getInstance()?.realmService.fetch();
}
