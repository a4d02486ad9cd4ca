import type { ComponentType, FunctionComponent } from 'react';
import { Screens } from '@/config/screens';
import { launchScreen } from '@/platform/launchScreen';
import { navigation } from '@/platform/navigation';
import { PerformanceMonitor } from '@/services/performance';
import { isE2E } from '@/services/utilities';
import { getStore } from '@/store';
import { ProfileActions } from '@/store/profile/slice';
import { sleep } from '@/utils/sleep';
import { NavigationState } from './NavigationState';
import { NavigationWrapper } from './NavigationWrapper';
import { coreNavigate } from './navigate';
import type {
  ActionSheetContentProps,
  ActionSheetOptions,
  ScreenProps,
  ScreenTarget,
} from './screenProps';

type OverlayOptions = ScreenTarget & {
  nextComponentId?: string;
  /** False lets touches reach the screens below. */
  interceptTouchOutside?: boolean;
};

export const showOverlay = ({ interceptTouchOutside = true, ...request }: OverlayOptions) =>
  coreNavigate({
    ...request,
    componentId: '',
    type: 'overlay',
    options: {
      layout: { componentBackgroundColor: 'transparent', backgroundColor: 'transparent' },
      overlay: { interceptTouchOutside },
    },
  });

export async function dismissOverlay(componentId: string) {
  await NavigationWrapper.dismissOverlay(componentId);
  NavigationState.handleOverlayDismissed(componentId);
}

const APP_OVERLAYS = new Set<string>([
  Screens.PERFORMANCE_MONITOR_TOOLBAR,
  Screens.SPLASH,
  Screens.VIDEO_OVERLAY,
]);

/** A new root leaves overlays open, and a session can expire while a sheet or a pop-up is shown. */
export function dismissUserOverlays(kept?: Screens) {
  for (const { id, name } of navigation.getOverlays()) {
    if (!APP_OVERLAYS.has(name) && name !== kept) dismissOverlay(id);
  }
}

export const { dismissModal } = NavigationWrapper;

/**
 * Resolves once the splash covers the app. The loader then stays below it until the language update
 * after a sign-in or log-out ends; a caller that causes no such update must end the loader itself.
 */
export async function showSplashScreen(showInitialAnimation = false, delay?: number) {
  showOverlay({ screen: Screens.SPLASH, passProps: { delay, showInitialAnimation } }).then(
    isShown => {
      // The overlay normally clears this flag, which holds the app on the loader.
      if (!isShown) getStore().dispatch(ProfileActions.update({ showInitialSplashscreen: false }));
    },
  );
  await sleep(200);
  // A timer is used because animations do not finish while the window is in the background.
  if (!showInitialAnimation) getStore().dispatch(ProfileActions.updateAlignmentPending());
  await sleep(100);
}

export const hideNativeSplashScreen = () => void setTimeout(launchScreen.hide, 50);

/** `props` holds the sheet's options and the component's props, except those the sheet adds. */
export function showActionSheet<Props extends object & Partial<ActionSheetContentProps>>(
  component: ComponentType<Props>,
  props: NoInfer<Omit<Props, keyof ActionSheetContentProps>> & ActionSheetOptions,
) {
  // The sheet forwards `props` to the component, which supplies the rest of its props.
  const EmbeddedComponent = component as FunctionComponent<object>;
  return showOverlay({
    screen: Screens.ACTION_SHEET,
    passProps: { ...props, animateLayoutChanges: false, EmbeddedComponent },
  });
}

export const showToast = (message: string, duration: 'SHORT' | 'LONG' = 'SHORT') =>
  showOverlay({
    screen: Screens.TOAST,
    passProps: { message, duration },
    interceptTouchOutside: false,
  });

export const showTooltip = (passProps: ScreenProps[typeof Screens.TOOLTIP]) =>
  showOverlay({ screen: Screens.TOOLTIP, passProps });

// These pop-ups would interrupt end-to-end tests.
const showUnlessE2E = (screen: typeof Screens.PROMO_POPUP | typeof Screens.REVIEW_POPUP) => {
  if (!isE2E()) showOverlay({ screen });
};
export const showPromoPopUp = () => showUnlessE2E(Screens.PROMO_POPUP);
export const showReviewPopUp = () => showUnlessE2E(Screens.REVIEW_POPUP);

export function showPerformanceMonitorToolbar() {
  if (PerformanceMonitor.isEnabled) {
    showOverlay({ screen: Screens.PERFORMANCE_MONITOR_TOOLBAR, interceptTouchOutside: false });
  }
}

const VIDEO_OVERLAY_ID = 'VIDEO_OVERLAY';

export const dismissVideoOverlay = () =>
  navigation.dismissOverlay(VIDEO_OVERLAY_ID).catch(() => {});

/** With the mini player on, shows its host overlay, which stays above every root. */
export async function showVideoOverlay() {
  if (!getStore().getState().lab.enableMiniPlayer) return;
  await dismissVideoOverlay();
  showOverlay({
    screen: Screens.VIDEO_OVERLAY,
    nextComponentId: VIDEO_OVERLAY_ID,
    interceptTouchOutside: false,
  });
}
