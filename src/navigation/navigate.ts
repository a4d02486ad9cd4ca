/*
 * Opens screens by turning a request into a component layout and handing it to `NavigationWrapper`
 * as a push, modal or overlay. `navigate` puts a screen name check, an offline check and the
 * closing of the side menu in front of `coreNavigate`, which does the actual opening.
 * `navigateToScreenOrTab` first looks for a tab and falls back to `navigate`. The connection state
 * is read from the store at the time of each call.
 */
import { Screens } from '@/config/screens';
import { alert } from '@/platform/alert';
import { crashReporter } from '@/platform/crashReporter';
import { navigation } from '@/platform/navigation';
import type { ComponentLayout, Options, Props } from '@/platform/navigation/types';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { NavigationState } from './NavigationState';
import { NavigationWrapper } from './NavigationWrapper';
import { BOTTOM_TABS_HIDDEN } from './presets';
import { BOTTOM_TABS_ID } from './rootLayout';
import { dynamicTarget, type ScreenTarget, type WithPassProps } from './screenProps';
import { getTabIndex } from './tabs';
import { toggleSideMenu } from './toggleSideMenu';

interface NavigateSettings {
  /** The component to navigate from: a push goes onto its stack. */
  componentId: string;
  /** The id of the new component. */
  nextComponentId?: string;
  /**
   * Shown in capitals in the top bar; when left out, the bar gets an empty title.
   */
  title?: string;
  subtitle?: string;
  /**
   * `topBar` is excluded because `coreNavigate` builds it from `title` and `subtitle`, and writes
   * it after these options.
   */
  options?: Omit<Options, 'topBar'>;
  type?: 'push' | 'modal' | 'overlay';
  canNavigateWhileOffline?: boolean;
}

export type NavigateOptions = NavigateSettings & ScreenTarget;

/** Shows a screen without the checks that `navigate` makes. */
export function coreNavigate({
  componentId,
  nextComponentId,
  screen,
  title = '',
  subtitle,
  passProps,
  options,
  type = 'push',
}: NavigateOptions) {
  // `passProps` is spread last, so a `navigationType` in it would replace the one set here.
  const layout: ComponentLayout = {
    component: {
      id: nextComponentId,
      name: screen,
      passProps: { navigationType: type, ...passProps },
      options: {
        ...options,
        topBar: { title: { text: title.toUpperCase() }, subtitle: { text: subtitle } },
      },
    },
  };
  // A modal gets a stack of its own. Only a push uses `componentId`, which is why `showOverlay`
  // can pass an empty one.
  if (type === 'modal') return NavigationWrapper.showModal({ stack: { children: [layout] } });
  if (type === 'overlay') return NavigationWrapper.showOverlay(layout);
  return NavigationWrapper.push(componentId, layout);
}

const OFFLINE_SCREENS: Screens[] = [Screens.DOWNLOADS, Screens.PREFERENCES];
const isScreen = (name: string) => Object.values<string>(Screens).includes(name);

/** Returns whether the screen can open now. An alert explains that it needs the network. */
export function checkConnection(screen: Screens) {
  const { isOffline } = getStore().getState().data.connectionState;
  // While offline, `Screens.DOWNLOADS` passes without an alert, whereas `Screens.SEASON` shows the
  // alert and returns false.
  if (!isOffline || OFFLINE_SCREENS.includes(screen)) return true;
  alert(getLabel('offline'), getLabel('contentUnavailableOffline'), [
    { text: getLabel('ok').toUpperCase() },
  ]);
  return false;
}

/** Opens a screen unless it needs the network while offline. */
export function navigate(request: NavigateOptions, afterNavigate?: () => void) {
  const { componentId, screen, canNavigateWhileOffline } = request;
  // The name is tested at run time because `dynamicTarget` casts names that `tsc` cannot check. An
  // empty `componentId`, as `navigateToScreenOrTab` sends when there is none, also ends here
  // silently.
  if (!isScreen(screen) || !componentId) return;
  if (!canNavigateWhileOffline && !checkConnection(screen)) return;

  toggleSideMenu(false);
  coreNavigate({ ...request, nextComponentId: undefined });
  // Runs without waiting for the screen to appear, and not at all if a check above returned early.
  afterNavigate?.();
  crashReporter.addBreadcrumb({ category: 'navigation', level: 'info', message: screen });
}

export function navigateToBottomTab(index: number, passProps?: Props) {
  navigation.mergeOptions(BOTTOM_TABS_ID, { bottomTabs: { currentTabIndex: index } });
  const componentId = NavigationState.getBottomTabComponentId(index);
  if (passProps && componentId) {
    setTimeout(() => navigation.updateProps(componentId, passProps), 0);
  }
}

type LinkSettings = Omit<NavigateSettings, 'componentId'>;
/**
 * Makes the second argument optional only if it has no required field: `Screens.SEARCH` can go
 * without it, but `Screens.CUSTOM_SECTION` needs its `section`.
 */
type OptionalIfEmpty<Arg> = Partial<Arg> extends Arg ? [Arg?] : [Arg];

/** Selects the screen's tab if the realm has one, and pushes the screen otherwise. */
export function navigateToScreenOrTab<Name extends Screens>(
  screen: Name,
  ...request: OptionalIfEmpty<LinkSettings & WithPassProps<NoInfer<Name>>>
): void;
export function navigateToScreenOrTab(
  screen: Screens,
  { passProps, ...request }: LinkSettings & { passProps?: Props } = {},
) {
  const index = getTabIndex(screen, passProps);
  // A negative index means that no tab matches. Selecting a tab bypasses `navigate`, and with it
  // the offline check.
  if (index >= 0) return navigateToBottomTab(index, passProps);
  navigate({
    ...request,
    componentId: NavigationState.componentId ?? '',
    ...dynamicTarget(screen, passProps),
    options: { ...request.options, bottomTabs: BOTTOM_TABS_HIDDEN },
  });
}

/** Runs the navigation that was deferred until the main layout was ready. */
export function navigateToGuestDestination() {
  // The callback is cleared before it runs, so one that is deferred during the call is not wiped.
  const callback = NavigationState.getAppStartCb();
  NavigationState.resetAppStartCb();
  callback?.();
}
