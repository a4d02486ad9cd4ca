/*
 * Draws the logo with opacity and scale derived from a single progress value that the caller owns.
 * The exported keyframe data also gives the caller the duration, so changing the frame count
 * alters both the timing and the mapping.
 */
import { Animated, Easing } from 'react-native';
import { Logo } from '@/components/ui/Logo';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

type Keyframes = readonly { frame: number; value: number }[];

/** The logo fades in and grows; `fr` is the frame rate and `op` the number of frames. */
export const splashAnimation = {
  fr: 60,
  op: 90,
  opacity: [
    { frame: 0, value: 0 },
    { frame: 40, value: 1 },
  ],
  scale: [
    { frame: 0, value: 0.86 },
    { frame: 55, value: 1 },
    { frame: 90, value: 1.03 },
  ],
} as const;

/** The caller animates `progress` from 0 to 1. */
export function SplashAnimation({ progress }: { progress: Animated.Value }) {
  // Interpolation needs the frames in ascending order. Frame 40 of 90 maps to progress 0.44, where
  // the opacity reaches 1; clamping holds it there while the scale goes on to 1.03.
  const follow = (keyframes: Keyframes) =>
    progress.interpolate({
      inputRange: keyframes.map(({ frame }) => frame / splashAnimation.op),
      outputRange: keyframes.map(({ value }) => value),
      easing: Easing.inOut(Easing.cubic),
      extrapolate: 'clamp',
    });
  const style = {
    width: Math.round(0.6 * StyleMetrics.DEVICE_WIDTH),
    height: Math.round(0.6 * StyleMetrics.DEVICE_HEIGHT),
    opacity: follow(splashAnimation.opacity),
    transform: [{ scale: follow(splashAnimation.scale) }],
  };
  return (
    <Animated.View style={style}>
      <Logo large style={{ flex: 1, width: '100%' }} />
    </Animated.View>
  );
}
