/*
 * Slides its children into place and, except on Android, fades them in, both driven by one
 * animated value from `useAnimation`. It renders nothing while that hook reports that it should
 * not.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Animated } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { type AnimationOptions, useAnimation } from '@/components/hooks/useAnimation';
import { isAndroid } from '@/services/utilities';

interface Props extends AnimationOptions {
  duration?: number;
  style?: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

const DISTANCE = 20;
const shouldFade = !isAndroid();

/** Slides content in from the trailing side. */
export function ContentAnimation({ duration = 220, style, children, ...options }: Props) {
  const { isRTL } = useLayout();
  const { shouldRender, animatedValue } = useAnimation({
    ...options,
    animationConfig: { duration },
  });
  if (!shouldRender) return null;

  // Left to right, the offset goes from 20 through 10 at the midpoint to 0; right to left, it
  // starts at -20.
  const translateX = animatedValue.interpolate({
    inputRange: [0, 1],
    outputRange: [isRTL ? -DISTANCE : DISTANCE, 0],
  });
  // The caller's `style` comes last, so a `transform` in it would replace the slide.
  return (
    <Animated.View
      style={[{ transform: [{ translateX }] }, shouldFade && { opacity: animatedValue }, style]}
    >
      {children}
    </Animated.View>
  );
}
