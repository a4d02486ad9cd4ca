import type { ViewStyle } from 'react-native';

/** Native views outside the window cost nothing per frame. */
export const skippable: ViewStyle = {};
export { View as SkipOffscreen } from 'react-native';

/** Native views are laid out as soon as they mount. */
export const layOutSkipped = undefined;
