import { Dimensions, Platform } from 'react-native';
import type { WindowPort } from './types';

// In a browser, the first window counts as the device's screen; the desktop's is irrelevant.
const browserScreen = Platform.OS === 'web' ? Dimensions.get('window') : undefined;

export const appWindow: WindowPort = {
  size: () => Dimensions.get('window'),
  screen: () => browserScreen ?? Dimensions.get('screen'),
  onChange(listener) {
    const subscription = Dimensions.addEventListener('change', ({ window }) => listener(window));
    return () => subscription.remove();
  },
};
