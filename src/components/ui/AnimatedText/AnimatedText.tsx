/*
 * Draws text at full opacity and, on a reported change, drops it to 0.3 and raises it to 1 over
 * 400 ms.
 */
import { useState } from 'react';
import { Animated } from 'react-native';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { type AnimatedTextProps, FADE, useOnTextChange } from './useOnTextChange';

/** A figure that fades in when it changes. It always holds the current text. */
export function AnimatedText({ children, style, numberOfLines, subject }: AnimatedTextProps) {
  // The initialiser runs once, so later renders keep the same value and do not cut off a running
  // fade.
  const [opacity] = useState(() => new Animated.Value(1));
  useOnTextChange(children, subject, () => {
    opacity.setValue(FADE.from);
    Animated.timing(opacity, {
      toValue: 1,
      duration: FADE.duration,
      useNativeDriver: true,
    }).start();
  });
  return (
    <Animated.Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[style, { opacity }]}
      numberOfLines={numberOfLines}
    >
      {children}
    </Animated.Text>
  );
}
