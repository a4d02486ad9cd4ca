import { Platform } from 'react-native';

/** For what may move without the script's help. Browsers have no such driver. */
export const nativeDriver = Platform.OS !== 'web';
