import type { ViewStyle } from 'react-native';

/** Native views outside the window cost nothing per frame. */
export const skippable: ViewStyle = {};
