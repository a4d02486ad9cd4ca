/*
 * Renders plain or animated text, capping its font scale. In a right-to-left layout, style and
 * children first pass through `toRightToLeft`, and an invisible mark is put before them.
 */
import { type ComponentProps, type ElementType, memo } from 'react';
import { Animated, Text, type TextProps } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { toRightToLeft } from './toRightToLeft';

const RIGHT_TO_LEFT_MARK = '\u200F';

/**
 * `animated: true` selects the props of `Animated.Text`, so animated style values are accepted
 * only with it.
 */
type Props =
  (TextProps & { animated?: false }) | (ComponentProps<typeof Animated.Text> & { animated: true });

/** A `Text` that follows the writing direction of the selected language. */
export const VLKText = memo(function VLKText({ animated, style, children, ...props }: Props) {
  const { isRTL } = useLayout();
  const Component: ElementType = animated ? Animated.Text : Text;
  const text = isRTL ? toRightToLeft(style, children) : { style, children };
  return (
    <Component maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} style={text.style}>
      {isRTL && RIGHT_TO_LEFT_MARK}
      {text.children}
    </Component>
  );
});
