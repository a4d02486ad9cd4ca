import type { ViewStyle } from 'react-native';

/** Native pagers already move one page per swipe. */
export const pageSnapStyle: ViewStyle = {};
