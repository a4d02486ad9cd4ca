/*
 * Fades its children by using the animated value from `useAnimation` directly as the opacity,
 * placed after `style` so that a caller's own opacity cannot override it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import { type AnimationOptions, useAnimation } from '@/components/hooks/useAnimation';

interface Props extends AnimationOptions {
  duration?: number;
  style?: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

/**
 * `inOut` of a linear curve is still linear: 0.25 gives 0.25.
 */
const easing = Easing.inOut(Easing.linear);

/** Fades its content in and out. */
export function FadeAnimation({ duration = 200, style, children, ...options }: Props) {
  const { shouldRender, animatedValue: opacity } = useAnimation({
    ...options,
    animationConfig: { duration, easing },
  });
  return shouldRender ? (
    <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
  ) : null;
}
