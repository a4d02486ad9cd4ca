import { Dimensions } from 'react-native';
import type { WindowPort } from './types';

// The page's first size is the whole device: the desktop's screen around it says nothing.
const screen = Dimensions.get('window');

export const appWindow: WindowPort = {
  size: () => Dimensions.get('window'),
  screen: () => screen,
  onChange(listener) {
    const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
    return () => subscription.remove();
  },
};
