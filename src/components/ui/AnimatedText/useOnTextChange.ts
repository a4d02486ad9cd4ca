import { useLayoutEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { isMotionReduced } from '../animation/reducedMotion';

export interface AnimatedTextProps {
  children: string | number;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

export const FADE = { from: 0.3, duration: 400 };

/** Starts the animation when the text changes, but not on mount. */
export function useOnTextChange(text: string | number, animate: () => void) {
  const previous = useRef(text);
  useLayoutEffect(() => {
    if (previous.current !== text && !isMotionReduced()) animate();
    previous.current = text;
  });
}
