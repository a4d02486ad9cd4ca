/*
 * Shows four figures of one hole in a line, each above its label. The label keys set the order of
 * the columns and also pick each figure, so labels and values cannot drift apart. Font sizes and
 * margins come from the scale context.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { useLabels } from '../useLabels';
import { GOLF_COLORS } from './colors';
import { GolfScorecardScaleContext } from './GolfScorecardScaleContext';
import { type GolfHole, getHoleScore, getLegendColor } from './scores';

/**
 * A key added here also needs an entry in `values` below.
 */
const LABELS = ['golfHole', 'golfScore', 'golfPar', 'golfYards'] as const;

export function GolfScorecardSummary({ holeNumber, par, score, yardage }: Omit<GolfHole, 'order'>) {
  const labels = useLabels(LABELS);
  const scale = use(GolfScorecardScaleContext);
  const values = {
    golfHole: holeNumber,
    golfScore: getHoleScore(score),
    golfPar: par,
    golfYards: yardage,
  };
  // A score of 3 on par 4 takes the birdie colour. An unplayed hole has no legend colour, so its
  // '-' stays blue like the other figures.
  const scoreColor = { color: getLegendColor(score, par) ?? GOLF_COLORS.blue };
  const valueSize = { fontSize: 22 * scale.summaryValueFontSizeMultiplier };
  const labelSize = {
    fontSize: 14 * scale.summaryLabelFontSizeMultiplier,
    marginVertical: 6 * scale.marginMultiplier,
  };

  return (
    <View style={[styles.line, { marginVertical: 20 * scale.marginMultiplier }]}>
      {LABELS.map(key => (
        <View key={key} accessible style={styles.column}>
          <Text style={[styles.text, valueSize, key === 'golfScore' && scoreColor]}>
            {values[key]}
          </Text>
          <Text style={[styles.text, labelSize]}>{labels[key].value}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-around' },
  column: { minWidth: 45, alignItems: 'center', justifyContent: 'flex-end' },
  text: { color: GOLF_COLORS.blue, fontVariant: ['tabular-nums'] },
});
