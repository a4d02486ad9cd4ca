import { type Insets, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { PRESSED_OPACITY } from './pressedOpacity';

function reaching(margin: Insets | number) {
  const edge = (side: keyof Insets) => -(typeof margin === 'number' ? margin : (margin[side] ?? 0));
  return {
    position: 'absolute',
    top: edge('top'),
    bottom: edge('bottom'),
    left: edge('left'),
    right: edge('right'),
  } as const;
}

/** Browsers know no `hitSlop`: an unseen child that reaches over the edges stands in for it. */
export const Touchable = ({ hitSlop, children, ...props }: TouchableOpacityProps) => (
  <TouchableOpacity activeOpacity={PRESSED_OPACITY} {...props}>
    {hitSlop && <View style={reaching(hitSlop)} />}
    {children}
  </TouchableOpacity>
);
