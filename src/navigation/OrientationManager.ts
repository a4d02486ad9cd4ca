import { orientation } from '@/platform/orientation';
import { isTablet } from '@/services/utilities';
import { createSignal } from '@/utils/signal';

export interface OrientationChange {
  orientation: 'landscape' | 'portrait';
  isLandscape: boolean;
  landscapeSide?: 'left' | 'right';
  /** The player fills the screen. */
  isFullScreen: boolean;
}

/** Locks tablets to landscape and phones to portrait. */
export const setAppOrientation = () => orientation.lock(isTablet ? 'landscape' : 'portrait');

const changes = createSignal<OrientationChange>();

/** Broadcasts changes of the screen orientation and of the player's full-screen mode. */
export const OrientationManager = {
  /** Returns a function that unsubscribes. */
  startListener: changes.listen,
  report: changes.send,
};
