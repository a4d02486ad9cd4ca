import { appState } from '@/platform/appState';
import { navigation } from '@/platform/navigation';
import { orientation as device } from '@/platform/orientation';
import {
  type OrientationLock,
  Orientations,
  type ScreenOrientation,
} from '@/platform/orientation/types';
import { statusBar } from '@/platform/statusBar';
import { isIos, isTablet } from '@/services/utilities';
import { getStore } from '@/store';
import { createSignal } from '@/utils/signal';
import type { ValueOf } from '@/utils/valueOf';
import { STATUS_BAR_BEHIND, STATUS_BAR_HIDDEN, STATUS_BAR_VISIBLE } from './presets';

export const LandscapeSides = { LEFT: 'left', RIGHT: 'right' } as const;
export type LandscapeSides = ValueOf<typeof LandscapeSides>;

export interface OrientationChange {
  orientation: ScreenOrientation;
  isLandscape: boolean;
  landscapeSide?: LandscapeSides;
  /** The player fills the screen. */
  isFullScreen: boolean;
}

interface LockRequest {
  /** The screen whose system bars follow the lock. */
  componentId: string;
  orientation: ScreenOrientation;
  isFullScreen?: boolean;
  landscapeSide?: LandscapeSides;
}

const defaultOrientation: ScreenOrientation = isTablet ? 'landscape' : 'portrait';

/** Locks tablets to landscape and phones to portrait. */
export const setAppOrientation = () => device.lock(defaultOrientation);

const changes = createSignal<OrientationChange>();
/** The unsubscribe function of each screen that follows the device's rotation. */
const rotationListeners = new Map<string, () => void>();
let current: Pick<OrientationChange, 'orientation' | 'isFullScreen'> = {
  orientation: 'portrait',
  isFullScreen: false,
};
let enableAutoRotate = true;

const canAutoRotate = () => enableAutoRotate && !isTablet;

function lock({ componentId, orientation, isFullScreen = false, landscapeSide }: LockRequest) {
  const isLandscape = orientation === 'landscape';
  current = { orientation, isFullScreen };
  // In the background the app is visible only as a picture-in-picture window.
  const areBarsVisible = !(isLandscape && isFullScreen) && appState.current() !== 'background';

  if (isTablet || !isIos()) statusBar[areBarsVisible ? 'show' : 'hide']();
  navigation.mergeOptions(componentId, {
    ...(isIos() && { layout: { orientation, autoHideHomeIndicator: !areBarsVisible } }),
    navigationBar: { visible: areBarsVisible },
    statusBar: getStatusBarOptions(areBarsVisible),
  });
  changes.send({ isFullScreen, landscapeSide, orientation, isLandscape });
  if (!isTablet) device.lock(getDeviceLock(orientation, landscapeSide));
}

function getStatusBarOptions(isVisible: boolean) {
  if (!isVisible) return STATUS_BAR_HIDDEN;
  // Options are merged, so a hidden bar stays hidden unless `visible` is set again.
  const behind = { ...STATUS_BAR_BEHIND, visible: true };
  return getStore().getState().lab.enableMiniPlayer ? behind : STATUS_BAR_VISIBLE;
}

function getDeviceLock(orientation: ScreenOrientation, side?: LandscapeSides): OrientationLock {
  if (orientation === 'portrait' || !side) return orientation;
  return side === LandscapeSides.LEFT ? 'landscapeLeft' : 'landscapeRight';
}

/** On a phone, landscape always means full screen and portrait means inline. */
function flip(componentId: string, landscapeSide?: LandscapeSides) {
  if (!canAutoRotate()) return;
  const isFullScreen = current.orientation === 'portrait';
  const orientation = isFullScreen ? 'landscape' : 'portrait';
  lock({ componentId, orientation, isFullScreen, landscapeSide });
}

/** A device that lies flat has no entry, and keeps its orientation. */
const ROTATION_TARGETS: Partial<Record<Orientations, ScreenOrientation>> = {
  [Orientations.LANDSCAPE_LEFT]: 'landscape',
  [Orientations.LANDSCAPE_RIGHT]: 'landscape',
  [Orientations.PORTRAIT]: 'portrait',
  [Orientations.PORTRAIT_UPSIDEDOWN]: 'portrait',
};

function followRotation(componentId: string, heldAs: Orientations) {
  const target = ROTATION_TARGETS[heldAs];
  if (!target || target === current.orientation) return;
  const isRight = heldAs === Orientations.LANDSCAPE_RIGHT;
  flip(componentId, isRight ? LandscapeSides.RIGHT : LandscapeSides.LEFT);
}

function stopFollowingRotation(componentId: string) {
  rotationListeners.get(componentId)?.();
  rotationListeners.delete(componentId);
}

/** Owns the screen orientation and the player's full-screen mode. The last caller wins. */
export const OrientationManager = {
  defaultOrientation,
  get orientation() {
    return current.orientation;
  },
  get isFullScreen() {
    return current.isFullScreen;
  },
  isLandscape: () => current.orientation === 'landscape',

  /** Calls the listener after every lock, and returns a function that unsubscribes. */
  startListener: changes.listen,
  lock,

  /** A phone toggles, whatever `isFullScreen` says; a tablet only hides or shows its bars. */
  setFullScreen(isFullScreen: boolean, componentId: string) {
    if (isTablet) lock({ componentId, isFullScreen, orientation: 'landscape' });
    else flip(componentId);
  },

  /** Until `endSession`, a phone with `enableRotation` follows the way it is held. */
  startSession({ enableRotation, ...request }: LockRequest & { enableRotation: boolean }) {
    const { componentId } = request;
    lock(request);
    enableAutoRotate = enableRotation;
    stopFollowingRotation(componentId);
    if (!canAutoRotate()) return;
    const stop = device.onDeviceOrientationChange(heldAs => followRotation(componentId, heldAs));
    rotationListeners.set(componentId, stop);
  },
  endSession(componentId: string) {
    lock({ componentId, orientation: defaultOrientation });
    stopFollowingRotation(componentId);
  },
};
