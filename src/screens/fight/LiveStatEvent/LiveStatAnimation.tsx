import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getLabel } from '@/services/translations';

const SIZE = 20;
const DELAY = 400;
const DURATION = 1600;
/** The delay is the stretch below 0, because the native driver can only loop a single timing. */
const START = (-100 * DELAY) / DURATION;
const ALL_VISIBLE = 50;

/** Each icon fades in between its first two points and out between its last two. */
const LAYERS = [
  { icon: 'LiveStatAnimation1', points: [0, 10, 90, 100] },
  { icon: 'LiveStatAnimation2', points: [10, 20, 80, 90] },
  { icon: 'LiveStatAnimation3', points: [20, 30, 70, 80] },
] as const;

/** The pulsing mark of a live fight. */
export function LiveStatAnimation() {
  const [progress] = useState(() => new Animated.Value(START));

  useEffect(() => {
    if (isMotionReduced()) return progress.setValue(ALL_VISIBLE);
    const pulse = Animated.loop(
      Animated.timing(progress, {
        toValue: 100,
        duration: DELAY + DURATION,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
        isInteraction: false,
      }),
    );
    pulse.start();
    return () => pulse.stop();
  }, [progress]);

  return (
    <View role="img" aria-label={getLabel('liveNow')} style={{ width: SIZE, height: SIZE }}>
      {LAYERS.map(({ icon, points }) => {
        const opacity = progress.interpolate({
          inputRange: [...points],
          outputRange: [0, 1, 1, 0],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={icon} style={[StyleSheet.absoluteFill, { opacity }]}>
            <Icon icon={icon} width={SIZE} height={SIZE} fill={StyleMetrics.ERROR_COLOR} />
          </Animated.View>
        );
      })}
    </View>
  );
}
