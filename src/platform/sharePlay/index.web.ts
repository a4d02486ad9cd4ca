import { deviceFrame } from '@/platform/deviceFrame';
import type { SharePlayPort } from './types';

/** In a browser, only the device page starts sessions. */
export const sharePlay: SharePlayPort = {
  isAvailable: Boolean(deviceFrame),
  onNewSession: listener => deviceFrame?.onSharePlaySession(listener) ?? (() => {}),
};
