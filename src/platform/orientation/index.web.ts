import { startupConfig } from '@/config/device';
import { deviceFrame } from '@/platform/deviceFrame';
import { createLock } from './createLock';
import { type OrientationLock, type OrientationPort, Orientations } from './types';

const getLandscape = () => matchMedia('(orientation: landscape)');
const getWindowTurn = () =>
  getLandscape().matches ? Orientations.LANDSCAPE_LEFT : Orientations.PORTRAIT;

function onWindowTurn(listener: (orientation: Orientations) => void) {
  const landscape = getLandscape();
  const notify = () => listener(getWindowTurn());
  landscape.addEventListener('change', notify);
  return () => landscape.removeEventListener('change', notify);
}

let latestLock: OrientationLock;

/** Browsers lock the orientation in full screen only, which they grant after a press. */
async function lockWindow(lock: OrientationLock) {
  if (startupConfig.device === 'tablet') return;
  latestLock = lock;
  try {
    // A lock to one side follows a turn of the phone, which would then not notice the turn back.
    if (lock === 'landscape') {
      await document.documentElement.requestFullscreen();
      if (latestLock === lock) await screen.orientation.lock(lock);
    }
    // Also if the user has left the player while the browser entered full screen.
    if (latestLock === 'portrait' && document.fullscreenElement) await document.exitFullscreen();
  } catch {
    // Not every browser can. The player then fills the window as it is.
  }
}

/** Without the device page, the window's shape is the orientation. */
export const orientation: OrientationPort = {
  ...createLock(deviceFrame?.lockOrientation ?? lockWindow),
  heldAs: deviceFrame ? undefined : getWindowTurn,
  onDeviceOrientationChange: deviceFrame?.onTurn ?? onWindowTurn,
};
