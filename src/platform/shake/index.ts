/*
 * Turns the library's subscription object into the plain unsubscribe function of the port.
 */
import Shake from 'react-native-shake';
import type { ShakePort } from './types';

export const shake: ShakePort = {
  onShake(listener) {
    const subscription = Shake.addListener(listener);
    return () => subscription.remove();
  },
};
