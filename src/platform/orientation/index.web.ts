import { startupConfig } from '@/config/device';
import { deviceFrame } from '@/platform/deviceFrame';
import { createLock } from './createLock';
import { type OrientationLock, type OrientationPort, Orientations } from './types';

function onWindowTurn(listener: (orientation: Orientations) => void) {
  const landscape = matchMedia('(orientation: landscape)');
  const notify = () =>
    listener(landscape.matches ? Orientations.LANDSCAPE_LEFT : Orientations.PORTRAIT);
  landscape.addEventListener('change', notify);
  // A phone may be held sideways from the start.
  if (landscape.matches) notify();
  return () => landscape.removeEventListener('change', notify);
}

/** Browsers lock the orientation in full screen only, which they grant after a press. */
async function lockWindow(lock: OrientationLock) {
  const { documentElement, fullscreenElement } = document;
  if (startupConfig.device === 'tablet') return;
  try {
    if (lock !== 'portrait') {
      await documentElement.requestFullscreen();
      await screen.orientation.lock('landscape');
    } else if (fullscreenElement) await document.exitFullscreen();
  } catch {
    // Not every browser can. The player then fills the window as it is.
  }
}

/** Without the device page, the window's shape is the orientation. */
export const orientation: OrientationPort = {
  ...createLock(deviceFrame?.lockOrientation ?? lockWindow),
  onDeviceOrientationChange: deviceFrame?.onTurn ?? onWindowTurn,
};
