import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { PRESSED_OPACITY } from './pressedOpacity';

/** Dims while it is pressed. */
export const Touchable = (props: TouchableOpacityProps) => (
  <TouchableOpacity activeOpacity={PRESSED_OPACITY} {...props} />
);
