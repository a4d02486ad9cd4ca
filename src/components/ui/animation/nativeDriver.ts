import { Platform } from 'react-native';

/** The value for `useNativeDriver`, because browsers have no native driver. */
export const nativeDriver = Platform.OS !== 'web';
