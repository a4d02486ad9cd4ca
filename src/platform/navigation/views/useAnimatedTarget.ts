import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** A value that starts at the target, and animates whenever the target changes. */
export function useAnimatedTarget(target: number, duration: number) {
  const [value] = useState(() => new Animated.Value(target));
  const reached = useRef<number | undefined>(target);

  useEffect(() => {
    if (reached.current === target) return;
    reached.current = undefined;
    const animation = Animated.timing(value, {
      toValue: target,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start(({ finished }) => {
      if (finished) reached.current = target;
    });
    return () => animation.stop();
  }, [target, duration, value]);

  return value;
}
