/*
 * Drives an opacity that follows `show` and can also be faded out on request, with a callback at
 * the end. Both paths animate one value through one helper, which cuts the duration to 0 under
 * reduced motion.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';

const FADE_IN_MS = 400;
const FADE_OUT_MS = 200;

const fade = (opacity: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(opacity, {
    toValue,
    duration: isMotionReduced() ? 0 : duration,
    easing: Easing.linear,
    useNativeDriver: nativeDriver,
  });

export function useFade(show: boolean) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    fade(opacity, show ? 1 : 0, FADE_IN_MS).start();
    return () => opacity.stopAnimation();
  }, [opacity, show]);

  // `onDone` runs only if the fade reaches its end. A change of `show` or unmounting stops the
  // value midway, and `finished` is then false.
  const fadeOut = (onDone: () => void) =>
    fade(opacity, 0, FADE_OUT_MS).start(({ finished }) => finished && onDone());
  return { opacity, fadeOut };
}
