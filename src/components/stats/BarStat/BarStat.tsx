/*
 * Draws one statistic as a pair of labels above a bar filled to a percentage, with `inverted`
 * choosing the end from which both are laid out.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { styles } from './styles';

export interface BarStatData {
  primaryLabel: string;
  secondaryLabel: string;
  /** From 0 to 100. */
  percentFill: number;
}

interface Props extends BarStatData {
  /** Fills the bar from the start of the line instead of its end. */
  inverted?: boolean;
  fillColor?: string;
  primaryFont?: string;
}

/**
 * `percentFill` becomes the width as it is, without clamping; the track clips whatever goes past
 * its end, so 120 looks like 100.
 */
export const BarStat = memo(function BarStat({
  primaryLabel,
  secondaryLabel,
  percentFill,
  inverted,
  fillColor = 'white',
  primaryFont: fontFamily,
}: Props) {
  // Applied to both rows, so the primary label stays above the point where the fill begins.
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
