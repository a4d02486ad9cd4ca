import isEqual from 'fast-deep-equal';
import { auth } from '@/auth';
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
function buildLayout(state: AppScreenState): RootLayout {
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
      return buildRootLayout(state);
  }
}

/** The first screens of a root without tabs that hold no input. */
const ENTRANCES = new Set<string | undefined>([
  Screens.AUTH_OPTIONS,
  Screens.LOGIN_OPTIONS,
  Screens.NEW_WELCOME,
  Screens.SPLASH,
  Screens.UPGRADE,
  Screens.WELCOME,
]);

export const isVideoOpen = () => NavigationState.currentVideoSessionId !== undefined;

/** Whether a new root would close nothing that the user has opened. */
export function isRootIdle() {
  const { id = '', name } = navigation.getTopScreen() ?? {};
  const isFirstScreen = ENTRANCES.has(name) || navigation.getTabRootIds().includes(id);
  return isFirstScreen && !navigation.isModalOpen() && !isVideoOpen();
}

const getLabels = () => getTranslations(getStore().getState());

const buildRoot = (state: AppScreenState) => ({
  state,
  layout: buildLayout(state),
  labels: getLabels(),
});
type BuiltRoot = ReturnType<typeof buildRoot>;

/** The root that is mounted behind the first splash. */
let prepared: BuiltRoot | undefined;
let shown: BuiltRoot | undefined;
/** Only the tabs and the menu of the shown root have the current labels. */
let hasStaleScreens = false;

/** Tabs and screens read their labels once, so labels that arrive later need a new root. */
const hasCurrentLabels = (root?: BuiltRoot) => root?.labels === getLabels();
const isPrepared = (state: AppScreenState) =>
  prepared?.state === state && hasCurrentLabels(prepared);

/**
 * Mounts the root of this state behind the first splash, which lasts at least two seconds. Without a
 * state, it unmounts the prepared root.
 */
export function prepareRoot(state?: AppScreenState) {
  if (state ? isPrepared(state) : !prepared) return;
  if (state) setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  prepared = state && buildRoot(state);
  navigation.prepareRoot(prepared?.layout);
}

/** Shows the root of this state: the prepared one if it is up to date, or a new one. */
export function showRoot(state: AppScreenState) {
  shown = prepared && isPrepared(state) ? prepared : buildRoot(state);
  prepared = undefined;
  hasStaleScreens = false;
  return navigation.setRoot(shown.layout);
}

/** Whether the realm now has another first sign-in screen than the one that is shown. */
export const isLoginRootStale = () =>
  shown?.state === AppScreenState.LOGIN &&
  !isEqual(shown.layout, buildLayout(AppScreenState.LOGIN));

/** Applies labels that have arrived since the root was built, and closes nothing. */
export function refreshLabels(canRemountScreens: boolean) {
  const isCurrent = hasCurrentLabels(shown) && !(hasStaleScreens && canRemountScreens);
  if (!shown || isCurrent) return;
  setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  shown = buildRoot(shown.state);
  hasStaleScreens = !canRemountScreens;
  navigation.refreshRoot(shown.layout, canRemountScreens);
}
