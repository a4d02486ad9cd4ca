import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';

export interface AnimationOptions {
  visible?: boolean;
  /** Milliseconds before each animation. */
  delay?: number;
  /** Renders nothing once the hide animation has ended. */
  nullWhenHidden?: boolean;
  /** Content that is visible on mount appears without an animation. */
  skipInitialAnimation?: boolean;
}

interface Options extends AnimationOptions {
  animationConfig?: Partial<
    Pick<Animated.TimingAnimationConfig, 'duration' | 'easing' | 'useNativeDriver'>
  >;
}

/** Animates a value between 0 (hidden) and 1 (visible). */
export function useAnimation({
  visible = true,
  animationConfig,
  delay = 0,
  nullWhenHidden = false,
  skipInitialAnimation = false,
}: Options) {
  const [animatedValue] = useState(
    () => new Animated.Value(visible && skipInitialAnimation ? 1 : 0),
  );
  const [isRendered, setIsRendered] = useState(visible);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of `visible` starts a run
  useEffect(() => {
    const run = () => {
      if (visible) setIsRendered(true);
      Animated.timing(animatedValue, {
        useNativeDriver: nativeDriver,
        ...animationConfig,
        ...(isMotionReduced() && { duration: 0 }),
        toValue: visible ? 1 : 0,
        delay,
      }).start(({ finished }) => {
        // An interrupted hide animation keeps the content rendered.
        if (finished && !visible) setIsRendered(false);
      });
    };
    const frame = requestAnimationFrame(run);
    return () => {
      cancelAnimationFrame(frame);
      animatedValue.stopAnimation();
    };
  }, [visible, animatedValue]);

  return { shouldRender: isRendered || !nullWhenHidden, animatedValue };
}
