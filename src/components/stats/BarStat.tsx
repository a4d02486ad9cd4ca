/*
 * Draws a statistic as two labels above a partly filled bar, and sets two such bars on either side
 * of a name to compare them. The first side fills from its end and the second, being `inverted`,
 * from its start, so both bars begin next to the name.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { Text } from '@/components/ui/Text';
import { STATS_UI_COLORS } from './colors';
import { baseText } from './text';

export interface BarStatData {
  primaryLabel: string;
  secondaryLabel: string;
  /** From 0 to 100. */
  percentFill: number;
}

interface Props extends BarStatData {
  /** Fills the bar from the start of the line instead of its end. */
  inverted?: boolean;
  /**
   * The default also applies when `MatchupBar` passes on an undefined fill, so a side without a
   * colour of its own is white.
   */
  fillColor?: string;
  /**
   * Used for both labels, not only the primary one.
   */
  primaryFont?: string;
}

/**
 * The props are compared one by one. `MatchupBar` spreads its stat into strings and a number, so a
 * new stat object with equal values causes no new render here.
 */
export const BarStat = memo(function BarStat({
  primaryLabel,
  secondaryLabel,
  percentFill,
  inverted,
  fillColor = 'white',
  primaryFont: fontFamily,
}: Props) {
  // Labels and track share one direction, which keeps the primary label at the end where the bar
  // begins. With `percentFill` 30 and no `inverted`, the reversed row sets the fill against the
  // end of the line and leaves the first 70% of the track empty.
  const direction = inverted ? styles.fromStart : styles.fromEnd;
  return (
    <View>
      <View style={[styles.labels, direction]}>
        <Text style={[styles.primaryLabel, { fontFamily }]}>{primaryLabel}</Text>
        <Text style={[styles.secondaryLabel, { fontFamily }]}>{secondaryLabel}</Text>
      </View>
      <View style={[styles.track, direction]}>
        <View style={[styles.fill, { width: `${percentFill}%`, backgroundColor: fillColor }]} />
      </View>
    </View>
  );
});

interface MatchupBarProps {
  stat1: BarStatData;
  stat2: BarStatData;
  label: string;
  primaryFont?: string;
  /** The fill of `stat1`. */
  primaryFill?: string;
  /** The fill of `stat2`. */
  secondaryFill?: string;
}

/** One statistic of two sides, whose bars grow outward from its name. */
export const MatchupBar = ({
  stat1,
  stat2,
  label,
  primaryFont,
  primaryFill,
  secondaryFill,
}: MatchupBarProps) => (
  <View style={styles.matchup} accessible>
    <View style={styles.side}>
      <BarStat {...stat1} fillColor={primaryFill} primaryFont={primaryFont} />
    </View>
    <Text numberOfLines={1} style={[styles.label, { fontFamily: primaryFont }]}>
      {label}
    </Text>
    <View style={styles.side}>
      <BarStat {...stat2} fillColor={secondaryFill} primaryFont={primaryFont} inverted />
    </View>
  </View>
);

/**
 * The name's bottom padding of 10 equals the track's height of 4 plus its margin of 6, so the
 * centred name lines up with the labels and not with the whole block. The sides share the
 * remaining width equally, which keeps the name in the middle.
 */
const styles = StyleSheet.create({
  fromStart: { flexDirection: 'row' },
  fromEnd: { flexDirection: 'row-reverse' },
  labels: { alignItems: 'baseline', justifyContent: 'space-between' },
  primaryLabel: { ...baseText, fontSize: 12 },
  secondaryLabel: { ...baseText, fontSize: 10, opacity: 0.4 },
  track: {
    height: 4,
    marginTop: 6,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: withOpacity(STATS_UI_COLORS.white, 0.2),
  },
  fill: { borderRadius: 2 },
  matchup: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  side: { flex: 1, minWidth: 100 },
  label: {
    ...baseText,
    flexShrink: 1,
    minWidth: 22,
    marginHorizontal: 12,
    paddingBottom: 10,
    fontSize: 12,
    textAlign: 'center',
    opacity: 0.5,
  },
});
