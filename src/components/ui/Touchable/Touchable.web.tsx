import { type Insets, TouchableOpacity, View } from 'react-native';
import { PRESSED_OPACITY } from './pressedOpacity';
import type { TouchableProps } from './types';

function getHitSlopStyle(margin: Insets | number) {
  const edge = (side: keyof Insets) => -(typeof margin === 'number' ? margin : (margin[side] ?? 0));
  return {
    position: 'absolute',
    top: edge('top'),
    bottom: edge('bottom'),
    left: edge('left'),
    right: edge('right'),
  } as const;
}

/** A device announces a button as selected; in ARIA, such a button is pressed. */
function toAria({ 'aria-selected': isSelected, ...props }: TouchableProps) {
  const state = props.accessibilityRole === 'button' ? 'aria-pressed' : 'aria-selected';
  return { ...props, [state]: isSelected };
}

/** Browsers have no `hitSlop`, so an invisible child extends the touch area. */
export const Touchable = ({ hitSlop, children, ...props }: TouchableProps) => (
  <TouchableOpacity activeOpacity={PRESSED_OPACITY} {...toAria(props)}>
    {hitSlop && <View style={getHitSlopStyle(hitSlop)} />}
    {children}
  </TouchableOpacity>
);
