import { useSyncExternalStore } from 'react';
import { OrientationManager } from '@/navigation';

/** Whether a player fills the screen. */
export const useIsFullScreen = () =>
  useSyncExternalStore(OrientationManager.startListener, () => OrientationManager.isFullScreen);
