import type { OrientationLock, Orientations } from './orientation/types';

/** The simulated device that the device page puts around the app in a browser. */
interface DeviceFrame {
  lockOrientation(lock: OrientationLock): void;
  onShake(listener: () => void): () => void;
  onTurn(listener: (orientation: Orientations) => void): () => void;
  setStatusBarHidden(isHidden: boolean): void;
}

/** Undefined when the app runs without the device page. */
export const { deviceFrame } = globalThis as { deviceFrame?: DeviceFrame };
