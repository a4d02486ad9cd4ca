import { NavigationOrientations } from '@/config/screens';
import { appState } from '@/platform/appState';
import { navigation } from '@/platform/navigation';
import { orientation as device } from '@/platform/orientation';
import { Orientations } from '@/platform/orientation/types';
import { isTablet } from '@/services/utilities';
import { createSignal } from '@/utils/signal';
import type { ValueOf } from '@/utils/valueOf';
import { STATUS_BAR_HIDDEN, STATUS_BAR_VISIBLE } from './presets';

export const LandscapeSides = { LEFT: 'left', RIGHT: 'right' } as const;
export type LandscapeSides = ValueOf<typeof LandscapeSides>;

export interface OrientationChange {
  orientation: NavigationOrientations;
  isLandscape: boolean;
  landscapeSide?: LandscapeSides;
  /** The player fills the screen. */
  isFullScreen: boolean;
}

interface LockRequest {
  /** The screen whose system bars follow the lock. */
  componentId: string;
  orientation: NavigationOrientations;
  isFullScreen?: boolean;
  landscapeSide?: LandscapeSides;
}

interface SessionRequest extends LockRequest {
  enableRotation: boolean;
  heldAs?: Orientations;
}

const { LANDSCAPE, PORTRAIT } = NavigationOrientations;
const defaultOrientation = isTablet ? LANDSCAPE : PORTRAIT;

export const realLockToPortrait = () => device.lock(PORTRAIT);
const realLockToLandscape = () => device.lock(LANDSCAPE);
const realLockToLandscapeLeft = () => device.lock('landscapeLeft');
const realLockToLandscapeRight = () => device.lock('landscapeRight');

/** Locks tablets to landscape and phones to portrait. */
export const setAppOrientation = () => (isTablet ? realLockToLandscape() : realLockToPortrait());

const changes = createSignal<OrientationChange>();
/** The unsubscribe function of each screen that follows the device's rotation. */
const rotationListeners = new Map<string, () => void>();
/** The latest lock. */
let current: Required<Omit<LockRequest, 'landscapeSide'>> = {
  componentId: '',
  orientation: PORTRAIT,
  isFullScreen: false,
};
let enableAutoRotate = true;

const canDeviceRotate = () => !isTablet;
const canAutoRotate = () => enableAutoRotate && canDeviceRotate();
const isPortrait = () => current.orientation === PORTRAIT;
const isLandscape = () => current.orientation === LANDSCAPE;

function lock({ componentId, orientation, isFullScreen = false, landscapeSide }: LockRequest) {
  current = { componentId, orientation, isFullScreen };
  updateSystemBars();
  changes.send({ isFullScreen, landscapeSide, orientation, isLandscape: isLandscape() });
  if (canDeviceRotate()) lockDevice(landscapeSide);
}

function updateSystemBars() {
  // In the background the app is visible only as a picture-in-picture window.
  const isVisible = (isPortrait() || !current.isFullScreen) && appState.current() !== 'background';
  navigation.mergeOptions(current.componentId, {
    layout: { autoHideHomeIndicator: !isVisible },
    navigationBar: { visible: isVisible },
    statusBar: isVisible ? STATUS_BAR_VISIBLE : STATUS_BAR_HIDDEN,
  });
}

// A lock in the background and picture-in-picture hide the bars.
appState.onChange(state => state === 'active' && updateSystemBars());

function lockDevice(side?: LandscapeSides) {
  if (isPortrait()) realLockToPortrait();
  else if (side === LandscapeSides.LEFT) realLockToLandscapeLeft();
  else if (side === LandscapeSides.RIGHT) realLockToLandscapeRight();
  else realLockToLandscape();
}

/** On a phone, landscape always means full screen and portrait means inline. */
function flip(componentId: string, landscapeSide?: LandscapeSides) {
  if (!canAutoRotate()) return;
  const isFullScreen = isPortrait();
  const orientation = isFullScreen ? LANDSCAPE : PORTRAIT;
  lock({ componentId, orientation, isFullScreen, landscapeSide });
}

/** A device that lies flat has no entry, and keeps its orientation. */
const ROTATION_TARGETS: Partial<Record<Orientations, NavigationOrientations>> = {
  [Orientations.LANDSCAPE_LEFT]: LANDSCAPE,
  [Orientations.LANDSCAPE_RIGHT]: LANDSCAPE,
  [Orientations.PORTRAIT]: PORTRAIT,
  [Orientations.PORTRAIT_UPSIDEDOWN]: PORTRAIT,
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
  isLandscape,

  /** Calls the listener after every lock, and returns a function that unsubscribes. */
  startListener: changes.listen,
  lock,

  /** A phone toggles, whatever `isFullScreen` says; a tablet only hides or shows its bars. */
  setFullScreen(isFullScreen: boolean, componentId: string) {
    if (canDeviceRotate()) flip(componentId);
    else lock({ componentId, isFullScreen, orientation: LANDSCAPE });
  },

  /**
   * Until `endSession`, a phone with `enableRotation` follows the way it is held. `heldAs` is the
   * way if it is known, because only changes are reported.
   */
  startSession({ enableRotation, heldAs, ...request }: SessionRequest) {
    const { componentId } = request;
    lock(request);
    enableAutoRotate = enableRotation;
    stopFollowingRotation(componentId);
    if (!canAutoRotate()) return;
    const stop = device.onDeviceOrientationChange(heldAs => followRotation(componentId, heldAs));
    rotationListeners.set(componentId, stop);
    if (heldAs) followRotation(componentId, heldAs);
  },
  endSession(componentId: string) {
    lock({ componentId, orientation: defaultOrientation });
    stopFollowingRotation(componentId);
  },
};
