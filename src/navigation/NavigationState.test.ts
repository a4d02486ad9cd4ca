/*
 * Feeds appearances to the shared `NavigationState` and checks the current screen, the listeners,
 * the tracking and the video sessions. The module's state lasts from one test to the next and is
 * not reset here. The first test therefore needs a stack that has not been ready before, and the
 * later ones begin by making their own screen appear or opening their own sessions.
 */
import { AppScreenState, Screens } from '@/config/screens';
import { Analytics } from '@/services/analytics';
import { AnalyticsProvider } from '@/services/analytics/AnalyticsProvider';
import { NavigationState, NavigationStateListeners } from './NavigationState';

const { STACK_READY } = NavigationStateListeners;

const appear = (
  componentName: string,
  passProps: Record<string, unknown> = {},
  state: AppScreenState = AppScreenState.APP,
) =>
  NavigationState.handleComponentDidAppear(
    { componentId: `${componentName}-id`, componentName, passProps },
    state,
  );

test('STACK_READY fires once per app state, and again after the loader', () => {
  const calls: string[] = [];
  const first = NavigationState.addEventListener(STACK_READY, () => calls.push('first'));
  const second = NavigationState.addEventListener(STACK_READY, () => calls.push('second'));

  appear(Screens.SPLASH);
  // This is the mini player's host, which is ignored before the app state is compared, so no stack
  // counts as ready yet.
  appear(Screens.VIDEO_OVERLAY, { navigationType: 'overlay' });
  expect(calls).toEqual([]);
  appear(Screens.HOME);
  appear(Screens.NEWS);
  expect(calls).toEqual(['first', 'second']);

  first.remove();
  // GUEST differs from the stored APP, so the event fires again, now for the remaining listener
  // only.
  appear(Screens.HOME, {}, AppScreenState.GUEST);
  expect(calls).toEqual(['first', 'second', 'second']);

  // The root splash clears the stored state, so GUEST counts as new although it was the last one:
  // three calls become four.
  appear(Screens.SPLASH, { navigationType: 'root' }, AppScreenState.LOADER);
  appear(Screens.HOME, {}, AppScreenState.GUEST);
  expect(calls).toHaveLength(4);
  second.remove();
});

test('menus, sheets and bar components do not change the current screen', () => {
  appear(Screens.HOME);
  for (const name of [
    Screens.MENU,
    Screens.ACTION_SHEET,
    Screens.NAVBAR_ICON_BUTTON,
    Screens.PERFORMANCE_MONITOR_TOOLBAR,
  ]) {
    appear(name);
  }
  // The mini player's host.
  appear(Screens.VIDEO_OVERLAY, { navigationType: 'overlay' });
  expect(NavigationState.componentId).toBe('home-id');
});

test('resetting after several toasts restores the screen below them', () => {
  for (const name of [Screens.HOME, Screens.TOAST, Screens.TOAST]) appear(name);
  // The toasts came without a `navigationType`, so nothing is recorded as covered and the previous
  // screen is used. It is still HOME, because the second toast does not make the first one the
  // previous screen.
  NavigationState.resetComponentId();
  expect(NavigationState.componentId).toBe('home-id');
});

test('a screen view is tracked at once, and a section by its name', () => {
  const events: unknown[] = [];
  const manager = new AnalyticsProvider([{ track: (...event) => events.push(event) }]);
  jest.spyOn(Analytics, 'manager', 'get').mockReturnValue(manager);
  appear(Screens.HOME);
  appear(Screens.CUSTOM_SECTION, { section: 'TV Guide' });
  expect(events.at(-1)).toEqual([
    'navigation.general',
    { previousView: 'home', currentView: 'TV Guide' },
  ]);
});

test('the newest video session that is still open is the current one', () => {
  const [first, second] = [
    NavigationState.generateSessionId(),
    NavigationState.generateSessionId(),
  ];
  expect(NavigationState.currentVideoSessionId).toBe(second);
  NavigationState.removeSessionId(second);
  expect(NavigationState.currentVideoSessionId).toBe(first);
  NavigationState.removeSessionId(first);
  expect(NavigationState.currentVideoSessionId).toBeUndefined();
});
