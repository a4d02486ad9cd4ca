import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { dismissOverlay } from '@/navigation';

const DURATION = 600;
const RISE = 150;

const animate = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: isMotionReduced() ? 0 : DURATION,
    useNativeDriver: nativeDriver,
  });

interface Response {
  /** Runs at once. */
  onPress?: () => void;
  /** Runs when the overlay is gone. */
  onClosed?: () => void;
}

/** Fades and slides a pop-up in on mount, and out before its overlay is dismissed. */
export function usePopUp(componentId: string) {
  const [progress] = useState(() => new Animated.Value(0));
  const isClosing = useRef(false);

  useEffect(() => animate(progress, 1).start(), [progress]);

  /** Only the first response counts, because the buttons stay visible during the animation. */
  function close({ onPress, onClosed }: Response) {
    if (isClosing.current) return;
    isClosing.current = true;
    onPress?.();
    animate(progress, 0).start(() => dismissOverlay(componentId).then(onClosed));
  }

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return { close, animatedStyle: { opacity: progress, transform: [{ translateY }] } };
}
