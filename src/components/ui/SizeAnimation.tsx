/*
 * Wraps its children in a clipped container whose width or height follows an animated value
 * between 0 and 1. `useAnimation` receives the remaining options and decides whether anything is
 * rendered, while this component only maps the value to a size.
 */
import { type ComponentProps, memo, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { type AnimationOptions, useAnimation } from '@/components/hooks/useAnimation';

interface Props extends AnimationOptions {
  /** The width when shown. */
  x?: number;
  /** The height when shown. */
  y?: number;
  duration?: number;
  style?: ComponentProps<typeof Animated.View>['style'];
  children?: ReactNode;
}

/**
 * Slow at both ends: after 100 of 300 ms only about 5% of the size is reached, 2 of 40 points.
 */
const easing = Easing.inOut(Easing.exp);

/** Animates its width or height between zero and the given size. */
export const SizeAnimation = memo(function SizeAnimation({
  x,
  y,
  duration = 300,
  style,
  children,
  ...options
}: Props) {
  // The height wins when both are given, here and in the choice of style below. A size of 0 is
  // accepted.
  const size = y ?? x;
  if (size === undefined) throw new Error('X or Y should be set for SizeAnimation');

  const { shouldRender, animatedValue } = useAnimation({
    ...options,
    // The native driver cannot animate sizes.
    animationConfig: { duration, easing, useNativeDriver: false },
  });
  if (!shouldRender) return null;

  const grown = animatedValue.interpolate({ inputRange: [0, 1], outputRange: [0, size] });
  return (
    <Animated.View
      aria-hidden={options.visible === false}
      style={[
        styles.container,
        y === undefined ? [styles.wide, { width: grown }] : [styles.high, { height: grown }],
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  wide: { height: '100%', marginLeft: -1 },
  high: { width: '100%', marginTop: -1 },
});
