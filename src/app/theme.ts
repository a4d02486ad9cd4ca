import { setDefaultNavigationOptions } from '@/navigation';
import { EventManager } from '@/platform/events';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { restoreTheme, setupTheme, ThemeSetupEvent } from '@/services/theme';
import { getStore } from '@/store';
import { ThemeActions } from '@/store/theme/slice';

/** Mirrors a running theme set-up in the store, so that the splash screen shows its progress. */
export function watchThemeSetup() {
  EventManager.addListener(ThemeSetupEvent.BEGIN, themeSetupBegin);
  EventManager.addListener(ThemeSetupEvent.SUCCESS, themeSetupSuccess);
}

function themeSetupBegin() {
  getStore().dispatch(ThemeActions.setupRequest());
}

function themeSetupSuccess() {
  setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  getStore().dispatch(ThemeActions.setupSuccess());
}

/** Applies the images and fonts of the last theme set-up, so that an offline start has them too. */
export async function applyCachedTheme() {
  if (SupportedFeatures.config.enableThemeSetup) await restoreTheme();
}

/** Downloads the files of the fetched realm. Failures are reported on the splash screen. */
export async function updateTheme() {
  if (SupportedFeatures.config.enableThemeSetup) await setupTheme(undefined, true);
}
