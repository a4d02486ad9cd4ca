import { deviceFrame } from '@/platform/deviceFrame';
import type { ShakePort } from './types';

/** Only the device page's Shake button shakes a browser. */
export const shake: ShakePort = {
  onShake: listener => deviceFrame?.onShake(listener) ?? (() => {}),
};
