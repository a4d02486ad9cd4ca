import { useState } from 'react';
import { Animated } from 'react-native';
import { type AnimatedTextProps, FADE, useOnTextChange } from './useOnTextChange';

/** A figure that fades in when it changes. It always holds the current text. */
export function AnimatedText({ children, style, numberOfLines, subject }: AnimatedTextProps) {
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
    <Animated.Text style={[style, { opacity }]} numberOfLines={numberOfLines}>
      {children}
    </Animated.Text>
  );
}
