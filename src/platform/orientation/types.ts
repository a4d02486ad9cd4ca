import type { ValueOf } from '@/utils/valueOf';

/** How the device is physically held, regardless of the app's lock. */
export const Orientations = {
  FACE_DOWN: 'FACE-DOWN',
  FACE_UP: 'FACE-UP',
  LANDSCAPE_LEFT: 'LANDSCAPE-LEFT',
  LANDSCAPE_RIGHT: 'LANDSCAPE-RIGHT',
  PORTRAIT: 'PORTRAIT',
  PORTRAIT_UPSIDEDOWN: 'PORTRAIT-UPSIDEDOWN',
  UNKNOWN: 'UNKNOWN',
} as const;
export type Orientations = ValueOf<typeof Orientations>;

export type ScreenOrientation = 'portrait' | 'landscape';

/** The sides are the device's: `landscapeLeft` is upright on a device held `LANDSCAPE-LEFT`. */
export type OrientationLock = ScreenOrientation | 'landscapeLeft' | 'landscapeRight';

export interface OrientationPort {
  lock(lock: OrientationLock): void;
  /**
   * For the navigation layer: a visible screen's orientation option. It overrides a conflicting
   * lock, which applies again once the override is cleared.
   */
  setOverride(orientation: ScreenOrientation | undefined): void;
  /** How a browser's window is held before it first turns. Devices report only their turns. */
  heldAs?(): Orientations;
  /** Silent while the user has locked the rotation. Returns a function that unsubscribes. */
  onDeviceOrientationChange(listener: (orientation: Orientations) => void): () => void;
}
