/*
 * Displays a message overlay that times itself out. The animation effect fades the pill in, holds
 * it, fades it out and then dismisses the overlay by its component id, while a separate effect
 * handles the iOS announcement.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { dismissOverlay, type ScreenComponentProps } from '@/navigation';
import { isIos } from '@/services/utilities';
import { buildStyles } from './styles';

type Props = ScreenComponentProps<typeof Screens.TOAST>;

/** Shows a message briefly and lets touches through. */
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
    // The hold is the only part that varies: the two 300 ms fades bring the total to 2100 ms for
    // "SHORT" and 3600 ms otherwise.
    const hold = Animated.delay(duration === 'SHORT' ? 1500 : 3000);
    const sequence = Animated.sequence([fade(1), hold, fade(0)]);
    // Dismissal waits for a completed fade-out; the cleanup's stop ends the sequence unfinished
    // and so skips it.
    sequence.start(({ finished }) => finished && dismissOverlay(componentId));
    // Without this, a change of duration or component id would leave the old sequence running
    // beside the new one on the same value.
    return () => sequence.stop();
  }, [componentId, duration, opacity]);

  // Screen readers on iOS ignore live regions.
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
