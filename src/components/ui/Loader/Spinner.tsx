/*
 * Rotates its children endlessly with a looped animation on the native driver, or leaves them
 * unanimated while paused.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

export interface SpinnerProps {
  isPaused: boolean;
  children: ReactNode;
}

const ROTATION_DURATION = 1500;

export function Spinner({ isPaused, children }: SpinnerProps) {
  // The initialiser runs once, so re-renders keep the value that the loop is driving.
  const [rotation] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isPaused) return;
    const spin = Animated.loop(
      Animated.timing(rotation, {
        toValue: 1,
        duration: ROTATION_DURATION,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    spin.start();
    return () => spin.stop();
  }, [rotation, isPaused]);

  // After 375 of the 1500 ms the value is 0.25, which gives 90deg.
  const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
