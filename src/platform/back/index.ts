import { BackHandler } from 'react-native';
import type { BackPort } from './types';

export const back: BackPort = {
  onBack(handler) {
    // The wrapper keeps two registrations of one function apart, which `BackHandler` would merge.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler());
    return () => subscription.remove();
  },
};
