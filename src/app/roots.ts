import isEqual from 'fast-deep-equal';
import { auth } from '@/auth';
import { isRootKept } from '@/components/hooks/useKeepRoot';
import { AppScreenState, Screens } from '@/config/screens';
import {
  buildRootLayout,
  NavigationState,
  type ScreenTarget,
  setDefaultNavigationOptions,
} from '@/navigation';
import { navigation } from '@/platform/navigation';
import type { ComponentLayout, RootLayout } from '@/platform/navigation/types';
import { DependencyManager } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { getTranslations } from '@/store/language/selectors';

const rootScreen = ({ screen, passProps }: ScreenTarget): ComponentLayout => ({
  component: { name: screen, passProps: { ...passProps, navigationType: 'root' } },
});

/** Returns the navigation root for a screen state. */
function buildLayout(state: AppScreenState, selectedTab?: number): RootLayout {
  switch (state) {
    case AppScreenState.LOADER:
      return rootScreen({ screen: Screens.SPLASH });
    case AppScreenState.THEME_SETUP_LOADER:
      return rootScreen({ screen: Screens.SPLASH, passProps: { showThemeSetup: true } });
    case AppScreenState.UPGRADE:
      return rootScreen({ screen: Screens.UPGRADE });
    case AppScreenState.LOGIN:
      return { stack: { children: [rootScreen(auth().getInitialScreen())] } };
    case AppScreenState.GUEST:
    case AppScreenState.APP:
      return buildRootLayout(state, selectedTab);
  }
}

/** Whether a new root would close nothing that the user has opened, plays or has typed. */
export const isRootIdle = () => NavigationState.isIdle && !isRootKept();

const getLabels = () => getTranslations(getStore().getState());

const buildRoot = (state: AppScreenState, selectedTab?: number) => ({
  state,
  layout: buildLayout(state, selectedTab),
  labels: getLabels(),
});
type BuiltRoot = ReturnType<typeof buildRoot>;

/** The root that is mounted behind the first splash. */
let prepared: BuiltRoot | undefined;
let shown: BuiltRoot | undefined;

/** Screens read their labels while they render, so labels that arrive later need a new root. */
const hasCurrentLabels = (root?: BuiltRoot) => root?.labels === getLabels();
const isPrepared = (state: AppScreenState) =>
  prepared?.state === state && hasCurrentLabels(prepared);

/**
 * Mounts the root of this state behind the first splash, which lasts over a second. Without a
 * state, it unmounts the prepared root.
 */
export function prepareRoot(state?: AppScreenState) {
  if (state ? isPrepared(state) : !prepared) return;
  if (state) setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  prepared = state && buildRoot(state);
  navigation.prepareRoot(prepared?.layout);
}

/**
 * Shows the root of this state: the prepared one if it is up to date, or a new one. The same state
 * keeps the selected tab.
 */
export function showRoot(state: AppScreenState) {
  // The text direction and the realm's colours may have changed since the last root.
  setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  const selectedTab = shown?.state === state ? navigation.getSelectedTab() : undefined;
  shown = prepared && isPrepared(state) ? prepared : buildRoot(state, selectedTab);
  prepared = undefined;
  return navigation.setRoot(shown.layout);
}

/** Whether a new root would have other labels than the shown one, or another first sign-in screen. */
export function isRootOutdated() {
  // The loader belongs to no stack, and is never replaced by itself.
  if (!shown || shown.state !== NavigationState.stackState) return false;
  if (!hasCurrentLabels(shown)) return true;
  return shown.state === AppScreenState.LOGIN && !isEqual(shown.layout, buildLayout(shown.state));
}
