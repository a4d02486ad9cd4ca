import type { ViewStyle } from 'react-native';

/** A device's pager turns one page a swipe by itself. */
export const pageStop: ViewStyle = {};
