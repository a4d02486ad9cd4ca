import { type AppScreenState, isMainLayout, Screens } from '@/config/screens';
import { navigation } from '@/platform/navigation';
import type { Appearance, Subscription } from '@/platform/navigation/types';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { generateId } from '@/services/utilities';
import { getStore } from '@/store';
import { createSignal } from '@/utils/signal';
import type { ValueOf } from '@/utils/valueOf';

export const NavigationStateListeners = {
  SCREEN_VIEWED: 'screenViewed',
  STACK_READY: 'stackReady',
} as const;
export type NavigationStateListeners = ValueOf<typeof NavigationStateListeners>;

interface CurrentScreen {
  id: string;
  name: string;
  /** The name for analytics. */
  trackingName: string;
}

// These are not screens of their own, so the screen below stays the current one.
const NOT_SCREENS = new Set<string>([
  Screens.ACTION_SHEET,
  Screens.MENU,
  Screens.NAVBAR_CENTER_LOGO,
  Screens.NAVBAR_ICON_BUTTON,
  Screens.NAVBAR_LIVE_BUTTON,
  Screens.PERFORMANCE_MONITOR_TOOLBAR,
  Screens.REVIEW_POPUP,
  Screens.SPLASH,
]);

// These can stack and close by themselves, so they are never the previous screen.
const TRANSIENT_OVERLAYS = new Set<string>([Screens.TOAST, Screens.TOOLTIP]);

let current: CurrentScreen | undefined;
let previous: CurrentScreen | undefined;
/** What the open overlays cover, lowest first. */
let covered: CurrentScreen[] = [];
let appScreenState: AppScreenState | undefined;
let appStartCb: (() => void) | undefined;
let sessionIds: string[] = [];
const signals = {
  [NavigationStateListeners.SCREEN_VIEWED]: createSignal<void>(),
  [NavigationStateListeners.STACK_READY]: createSignal<void>(),
};

/** Tracks the current screen for code outside the component tree. */
export const NavigationState = {
  /** The screen from which the side menu navigates. */
  menuComponentId: '',

  get componentId() {
    return current?.id;
  },
  get componentName() {
    return current?.name;
  },
  get prevComponentName() {
    return previous?.name;
  },
  /** Whether any modal is open. The current screen may be an overlay above it. */
  get isModal() {
    return navigation.isModalOpen();
  },
  /** Whether the user has opened neither a page nor a video. The mini player belongs to no page. */
  get isIdle() {
    return navigation.isAtStart() && !getStore().getState().video.currentVideo;
  },
  /** The app state that the visible stack belongs to; undefined while the loader is the root. */
  get stackState() {
    return appScreenState;
  },
  get isInMainLayout() {
    return isMainLayout(appScreenState);
  },
  /** The video sessions that have not been closed, oldest first. */
  get videoSessionIds(): readonly string[] {
    return sessionIds;
  },
  get currentVideoSessionId() {
    return sessionIds.at(-1);
  },

  /** Makes the screen below the overlay, or else the previous screen, the current one again. */
  resetComponentId() {
    current = covered.pop() ?? previous ?? current;
  },
  /** Overlays close in any order, and the user may have navigated to another screen below one. */
  handleOverlayDismissed(componentId: string) {
    covered = covered.filter(({ id }) => id !== componentId);
    if (current?.id === componentId) NavigationState.resetComponentId();
  },

  /** A callback deferred until the main layout is ready, such as a link that needed a sign-in. */
  getAppStartCb: () => appStartCb,
  setAppStartCb(callback: () => void) {
    appStartCb = callback;
  },
  resetAppStartCb() {
    appStartCb = undefined;
  },

  /** For a session that is open only while a player or page with `useVideoSessionId` is mounted. */
  getUnusedSessionId() {
    let id: string;
    do id = String(generateId(9));
    while (sessionIds.includes(id));
    return id;
  },
  generateSessionId() {
    const id = NavigationState.getUnusedSessionId();
    NavigationState.addSessionId(id);
    return id;
  },
  /** Adding an open session again changes nothing. */
  addSessionId(id: string) {
    if (!sessionIds.includes(id)) sessionIds = [...sessionIds, id];
  },
  removeSessionId(id: string) {
    sessionIds = sessionIds.filter(sessionId => sessionId !== id);
  },

  getBottomTabComponentId: (index: number): string | undefined => navigation.getTabRootIds()[index],

  addEventListener(name: NavigationStateListeners, listener: () => void): Subscription {
    // Wrapped, so that one function added twice is two listeners.
    return { remove: signals[name].listen(() => listener()) };
  },
  triggerEventListeners(name: NavigationStateListeners) {
    signals[name].send();
  },

  handleComponentDidAppear(
    { componentId, componentName, passProps = {} }: Appearance,
    state: AppScreenState,
  ) {
    const { navigationType, section } = passProps;
    // The root splash replaces all stacks, so the next stack is new even in the same app state.
    if (componentName === Screens.SPLASH && navigationType === 'root') appScreenState = undefined;
    // The mini player's host has the name of the player's modal, which is a screen.
    const isMiniPlayer = componentName === Screens.VIDEO_OVERLAY && navigationType === 'overlay';
    if (isMiniPlayer || NOT_SCREENS.has(componentName)) return;

    if (!current || !TRANSIENT_OVERLAYS.has(current.name)) previous = current;
    covered = current && navigationType === 'overlay' ? [...covered, current] : [];
    const trackingName = typeof section === 'string' && section ? section : componentName;
    current = { id: componentId, name: componentName, trackingName };

    // An overlay can appear before the stack does.
    if (state !== appScreenState && navigationType !== 'overlay') {
      appScreenState = state;
      NavigationState.triggerEventListeners(NavigationStateListeners.STACK_READY);
    }

    Analytics.manager?.trackScreenView(componentName);
    Analytics.manager?.track(AnalyticsEvents.NavigationEvents.GENERAL, {
      previousView: previous?.trackingName,
      currentView: trackingName,
    });
    NavigationState.triggerEventListeners(NavigationStateListeners.SCREEN_VIEWED);
  },
};
