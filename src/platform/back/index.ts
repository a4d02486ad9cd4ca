import { BackHandler } from 'react-native';
import type { BackPort } from './types';

export const back: BackPort = {
  onBack(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
