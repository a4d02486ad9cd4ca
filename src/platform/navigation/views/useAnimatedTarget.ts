import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** A value that starts at the target, and animates whenever the target changes. */
export function useAnimatedTarget(target: number) {
  const [value] = useState(() => new Animated.Value(target));
  const latest = useRef(target);

  useEffect(() => {
    if (latest.current === target) return;
    latest.current = target;
    const useNativeDriver = Platform.OS !== 'web';
    const animation = Animated.timing(value, { toValue: target, duration: 200, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [target, value]);

  return value;
}
