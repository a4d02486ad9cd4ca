import { TouchableOpacity } from 'react-native';
import { PRESSED_OPACITY } from './pressedOpacity';
import type { TouchableProps } from './types';

/** Dims while it is pressed. */
export const Touchable = (props: TouchableProps) => (
  <TouchableOpacity activeOpacity={PRESSED_OPACITY} {...props} />
);
