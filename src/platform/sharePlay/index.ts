import type { SharePlayPort } from './types';

/** No React Native library offers SharePlay. */
export const sharePlay: SharePlayPort = { isAvailable: false, onNewSession: () => () => {} };
