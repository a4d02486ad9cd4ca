/*
 * Keeps one `Animated.Value` for the life of the layer and moves it to `opacity` when that prop
 * changes. The first render shows its opacity at once, without a fade.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '../animation/nativeDriver';
import { styles } from './styles';

export interface FadingLayerProps {
  opacity: number;
  /** In milliseconds. */
  duration: number;
  children: ReactNode;
}

/** Fills its parent and animates changes of opacity. */
export function FadingLayer({ opacity, duration, children }: FadingLayerProps) {
  const [value] = useState(() => new Animated.Value(opacity));

  const shown = useRef(opacity);

  useLayoutEffect(() => {
    // On mount the value already holds this opacity, so there is nothing to animate.
    if (shown.current === opacity) return;
    shown.current = opacity;
    if (duration === 0) return value.setValue(opacity);
    const easing = Easing.inOut(Easing.cubic);
    const fade = Animated.timing(value, {
      toValue: opacity,
      duration,
      easing,
      useNativeDriver: nativeDriver,
    });
    fade.start();
    // Stops the fade before the next one starts or when the layer unmounts.
    return () => fade.stop();
  }, [opacity, duration, value]);

  return (
    <Animated.View pointerEvents="none" style={[styles.fill, { opacity: value }]}>
      {children}
    </Animated.View>
  );
}
