import { deviceFrame } from '@/platform/deviceFrame';
import { createLock } from './createLock';
import { type OrientationPort, Orientations } from './types';

function onWindowTurn(listener: (orientation: Orientations) => void) {
  const landscape = matchMedia('(orientation: landscape)');
  const notify = () =>
    listener(landscape.matches ? Orientations.LANDSCAPE_LEFT : Orientations.PORTRAIT);
  landscape.addEventListener('change', notify);
  return () => landscape.removeEventListener('change', notify);
}

/** Without the device page, the window's shape is the orientation, and it cannot be locked. */
export const orientation: OrientationPort = {
  ...createLock(lock => deviceFrame?.lockOrientation(lock)),
  onDeviceOrientationChange: deviceFrame?.onTurn ?? onWindowTurn,
};
