/*
 * Reads the window's current size on each call, and returns a function from `onChange` that ends
 * the subscription.
 */
import { Dimensions } from 'react-native';
import type { WindowPort } from './types';

export const dimensions: Omit<WindowPort, 'screen'> = {
  size: () => Dimensions.get('window'),
  onChange(listener) {
    const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
    return () => subscription.remove();
  },
};
