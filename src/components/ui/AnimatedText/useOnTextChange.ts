import { useLayoutEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { isMotionReduced } from '../animation/reducedMotion';

export interface AnimatedTextProps {
  children: string | number;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Whose figure this is. A recycled row that changes its subject shows the new text at once. */
  subject?: string;
}

export const FADE = { from: 0.3, duration: 400 };

/** Starts the animation when the text changes, but not on mount. */
export function useOnTextChange(
  text: string | number,
  subject: string | undefined,
  animate: () => void,
) {
  const previous = useRef({ text, subject });
  useLayoutEffect(() => {
    const hasChanged = previous.current.subject === subject && previous.current.text !== text;
    if (hasChanged && !isMotionReduced()) animate();
    previous.current = { text, subject };
  });
}
