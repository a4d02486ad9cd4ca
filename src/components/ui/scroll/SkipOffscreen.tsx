/** Native views outside the window cost nothing per frame. */
export { View as SkipOffscreen } from 'react-native';
