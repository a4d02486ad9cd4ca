/*
 * Ties a boolean flag to one animation: setting the flag starts the turning, and clearing it or
 * unmounting stops it.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';

/**
 * At 500 degrees a second, one turn takes 0.72 seconds.
 */
const DEGREES = 10_000;
const DURATION = 20_000;

/** A rotation that runs while `isLoading` is set, and clears it after 20 seconds at the latest. */
export function useSpinner() {
  const [isLoading, setIsLoading] = useState(false);
  const [angle] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isLoading) return;
    angle.setValue(0);
    const spin = Animated.timing(angle, {
      toValue: DEGREES,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
      isInteraction: false,
    });
    // A stop from the cleanup reports `finished` as false, so only a full run clears the flag
    // here.
    spin.start(({ finished }) => finished && setIsLoading(false));
    return () => spin.stop();
  }, [isLoading, angle]);

  // Values past 360 are extrapolated, so the turning goes on up to 10000deg.
  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return { isLoading, setIsLoading, rotate };
}
