import type { OrientationLock, OrientationPort, ScreenOrientation } from './types';

/** Combines the app's lock and a screen's override into the one lock that the system receives. */
export function createLock(
  applyLock: (lock: OrientationLock) => void,
): Pick<OrientationPort, 'lock' | 'setOverride'> {
  let appLock: OrientationLock | undefined;
  let override: ScreenOrientation | undefined;

  function update() {
    // A lock to one landscape side satisfies a landscape override, and keeps its side.
    const lock = override && !appLock?.startsWith(override) ? override : appLock;
    if (lock) applyLock(lock);
  }

  return {
    lock(lock) {
      appLock = lock;
      update();
    },
    setOverride(orientation) {
      override = orientation;
      update();
    },
  };
}
