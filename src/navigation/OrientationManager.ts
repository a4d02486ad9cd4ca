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

/** Which way the screen stands, and whether a player fills it. */
export const OrientationManager = {
  /** Answers how to stop listening. */
  startListener: changes.listen,
  report: changes.send,
};
