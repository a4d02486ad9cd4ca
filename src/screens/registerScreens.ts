import { getTabs } from '@/navigation';
import { navigation } from '@/platform/navigation';
import type { AppStore } from '@/store';
import { screenComponents } from './registry';
import { type StoreProvider, withProviders } from './withProviders';

/** Registers every screen with the navigation layer. */
export function registerScreens(provider: StoreProvider, store: AppStore) {
  for (const [name, screen] of Object.entries(screenComponents)) {
    navigation.registerComponent(name, withProviders(screen, provider, store));
  }
}

/** The first visit to a tab then shows no spinner for its code. */
export function prefetchTabs() {
  for (const { name } of getTabs()) screenComponents[name]?.prefetchWhenIdle?.();
}
