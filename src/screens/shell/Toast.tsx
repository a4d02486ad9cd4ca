/*
 * Shows a message in a pill near the bottom of the screen, then removes its own overlay. One
 * effect runs the fade-in, the hold and the fade-out as a single sequence and dismisses the
 * overlay at the end. A second effect announces the message on iOS, independently of the
 * animation.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, StyleSheet, View } from 'react-native';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import { dismissOverlay, type ScreenComponentProps } from '@/navigation';
import type { RealmTheme } from '@/services/realm';
import { isIos } from '@/services/utilities';

type Props = ScreenComponentProps<typeof Screens.TOAST>;

/** Shows a message briefly and lets touches through. */
export function Toast({ componentId, message, duration = 'SHORT' }: Props) {
  const styles = buildStyles(useRealm().theme);
  // The initializer runs once, so re-renders keep the same animated value and do not interrupt the
  // fade.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 300,
        easing: Easing.linear,
        useNativeDriver: false,
      });
    // Any duration other than "SHORT" gets the longer hold. With both fades, a short toast lasts
    // 300 + 1500 + 300 = 2100 ms and a longer one 3600 ms.
    const hold = Animated.delay(duration === 'SHORT' ? 1500 : 3000);
    const sequence = Animated.sequence([fade(1), hold, fade(0)]);
    // Stopping the sequence reports finished as false, so a toast that unmounts early does not
    // dismiss its overlay from here.
    sequence.start(({ finished }) => finished && dismissOverlay(componentId));
    return () => sequence.stop();
  }, [componentId, duration, opacity]);

  // Screen readers on iOS ignore live regions.
  useEffect(() => {
    // Depends on the message alone: a new text is announced again, but the running sequence is not
    // restarted.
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

/**
 * The full-width container ignores pointer events, so the app below stays usable. A missing or
 * empty background colour falls back to black before it is tinted.
 */
const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: {
      position: 'absolute',
      bottom: '15%',
      width: '100%',
      alignItems: 'center',
      pointerEvents: 'none',
    },
    pill: {
      minWidth: 120,
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      marginHorizontal: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.GUTTER,
      borderRadius: 35,
      backgroundColor: tint(colors.background || StyleMetrics.BLACK_COLOR),
      shadowColor: StyleMetrics.BLACK_COLOR,
      shadowOffset: { width: 1, height: 5 },
      shadowRadius: 4,
      shadowOpacity: 1,
      elevation: 5,
    },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
  });
