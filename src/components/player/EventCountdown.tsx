/*
 * Counts down to a start time and reports once that it has passed. The state holds the remaining
 * time split into units, and an interval recomputes it from the clock each second, so late ticks
 * do not add up to an error. The interval ends itself on expiry, and is also cleared on unmounting
 * or when the start date changes.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { padTime } from '@/services/utilities';

interface Props {
  /** Milliseconds since the epoch. */
  startDate?: number;
  onExpiry?: () => void;
  headerStyle?: StyleProp<TextStyle>;
}

const SECOND = 1000;
const UNITS = ['days', 'hours', 'minutes', 'seconds'] as const;

/**
 * Clamps at zero, so that a past start shows zeros. Each unit keeps what the larger ones leave:
 * 93,784 seconds give 1 day, 26 % 24 = 2 hours, 1563 % 60 = 3 minutes and 4 seconds. Days have no
 * upper limit.
 */
function getRemainingTime(startDate = 0) {
  const seconds = Math.max(0, Math.floor((startDate - Date.now()) / SECOND));
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor(seconds / 3600) % 24,
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
}

export function EventCountdown({ startDate, onExpiry, headerStyle }: Props) {
  const styles = buildStyles(useRealm().theme);
  // Runs on mounting only, so a changed start date shows with the next tick.
  const [time, setTime] = useState(() => getRemainingTime(startDate));
  // Must keep its identity, because the effect depends on it: a new function per render would
  // restart the interval with each tick.
  const expire = useStableCallback(() => onExpiry?.());

  useEffect(() => {
    if (!startDate) return;
    const timer = setInterval(() => {
      setTime(getRemainingTime(startDate));
      // With 1500 ms left, the tick at 1000 ms goes on and the one at 2000 ms expires. A start
      // that is already past expires on the first tick, not while rendering.
      if (Date.now() <= startDate) return;
      clearInterval(timer);
      expire();
    }, SECOND);
    return () => clearInterval(timer);
  }, [startDate, expire]);

  // Comes after the hooks, which must run on every render. A start of 0 counts as none, as in the
  // effect.
  if (!startDate) return null;
  return (
    <View role="timer">
      <VLKText style={[styles.header, headerStyle]} testID={TestIDs.EVENT_STARTS_IN_TEXT}>
        {getLabel('eventStartsIn').toUpperCase()}
      </VLKText>
      <View style={styles.row}>
        {UNITS.map(unit => (
          <View key={unit} accessible style={styles.block}>
            <VLKText style={styles.value}>{padTime(time[unit])}</VLKText>
            <VLKText style={styles.unit}>{getLabel(unit).toUpperCase()}</VLKText>
          </View>
        ))}
      </View>
    </View>
  );
}

const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    header: {
      marginBottom: StyleMetrics.GUTTER_SMALL,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    row: { flexDirection: 'row', maxWidth: 400, gap: 6 },
    block: {
      minWidth: 65,
      alignItems: 'center',
      paddingHorizontal: 6,
      paddingVertical: 8,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: 'rgba(0, 0, 0, 0.45)',
    },
    value: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: 30,
      lineHeight: 38,
      fontVariant: ['tabular-nums'],
    },
    unit: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: 11,
      opacity: 0.75,
    },
  });
