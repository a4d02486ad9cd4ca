import { useRef } from 'react';
import { Text } from 'react-native';
import { type AnimatedTextProps, FADE, useOnTextChange } from './useOnTextChange';

/** The browser runs the fade itself, where `Animated` would re-render on every frame. */
export function AnimatedText({ children, style, numberOfLines, subject }: AnimatedTextProps) {
  const text = useRef<Text>(null);
  useOnTextChange(children, subject, () => {
    if (!(text.current instanceof HTMLElement)) return;
    text.current.animate({ opacity: [FADE.from, 1] }, FADE.duration);
  });
  return (
    <Text ref={text} style={style} numberOfLines={numberOfLines}>
      {children}
    </Text>
  );
}
