/*
 * Turns its children round and round at a constant speed through the native driver, unless told to
 * keep still.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

export interface TurningProps {
  isStill: boolean;
  children: ReactNode;
}

const ONE_TURN = 1500;

export function Turning({ isStill, children }: TurningProps) {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isStill) return;
    const spin = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: ONE_TURN,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    // The cleanup below stops this loop on unmount or when `isStill` changes, so two loops never
    // drive `turn` together.
    spin.start();
    return () => spin.stop();
  }, [turn, isStill]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
