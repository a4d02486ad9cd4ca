import { Dimensions } from 'react-native';
import type { WindowPort } from './types';

export const appWindow: WindowPort = {
  size: () => Dimensions.get('window'),
  screen: () => Dimensions.get('screen'),
  onChange(listener) {
    const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
    return () => subscription.remove();
  },
};
