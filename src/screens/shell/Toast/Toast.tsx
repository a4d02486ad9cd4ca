import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { dismissOverlay, type ScreenComponentProps } from '@/navigation';
import { isIos } from '@/services/utilities';
import { buildStyles } from './styles';

type Props = ScreenComponentProps<typeof Screens.TOAST>;

/** Says something for a moment, without taking a touch. */
export function Toast({ componentId, message, duration = 'SHORT' }: Props) {
  const styles = buildStyles(useRealm().theme);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 300,
        easing: Easing.linear,
        useNativeDriver: false,
      });
    const stay = Animated.delay(duration === 'SHORT' ? 1500 : 3000);
    const life = Animated.sequence([fade(1), stay, fade(0)]);
    life.start(({ finished }) => finished && dismissOverlay(componentId));
    return () => life.stop();
  }, [componentId, duration, opacity]);

  // Readers on iOS do not notice by themselves what comes onto the screen.
  useEffect(() => {
    if (isIos()) AccessibilityInfo.announceForAccessibility(message);
  }, [message]);

  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.pill, { opacity }]} role="status" aria-live="polite">
        <VLKText style={styles.text}>{message}</VLKText>
      </Animated.View>
    </View>
  );
}
