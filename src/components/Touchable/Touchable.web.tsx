import { type Insets, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { PRESSED_OPACITY } from './pressedOpacity';

const negative = ({ top = 0, bottom = 0, left = 0, right = 0 }: Insets) => ({
  position: 'absolute' as const,
  top: -top,
  bottom: -bottom,
  left: -left,
  right: -right,
});

/** Browsers know no `hitSlop`: an unseen child that reaches over the edges stands in for it. */
export const Touchable = ({ hitSlop, children, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity activeOpacity={PRESSED_OPACITY} {...props}>
    {hitSlop && typeof hitSlop === 'object' && <View style={negative(hitSlop)} />}
    {children}
  </TouchableOpacity>
);
