/*
 * Draws a line of five coloured bars, each above its translated label. The colours come from the
 * same palette as the score colours, so the key matches the cards. The top margin follows the
 * scale context, but the font size follows the prop.
 */
import { use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { useLabels } from '../useLabels';
import { GOLF_COLORS } from './colors';
import { GolfScorecardScaleContext } from './GolfScorecardScaleContext';

/**
 * `as const` keeps the keys as literals, so `labels[key]` is typed below.
 */
const ITEMS = [
  ['golfLegendEagle', GOLF_COLORS.eagle],
  ['golfLegendBirdie', GOLF_COLORS.birdie],
  ['golfLegendPar', GOLF_COLORS.par],
  ['golfLegendBogey', GOLF_COLORS.bogey],
  ['golfLegendDoubleBogey', GOLF_COLORS.doubleBogey],
] as const;

export function GolfLegends({ fontSizeMultiplier = 1 }: { fontSizeMultiplier?: number }) {
  const labels = useLabels(ITEMS.map(([key]) => key));
  const { marginMultiplier } = use(GolfScorecardScaleContext);
  // Five labels of a sixth of the window each leave room for the gaps: at width 360, 5 × 60 + 4 ×
  // 5 = 320.
  const size = { fontSize: 9 * fontSizeMultiplier, maxWidth: useWindowDimensions().width / 6 };
  return (
    <View style={[styles.line, { marginTop: 15 * marginMultiplier }]}>
      {ITEMS.map(([key, backgroundColor]) => (
        <View key={key} style={styles.item}>
          <View style={[styles.bar, { backgroundColor }]} />
          <Text style={[styles.label, size]}>{labels[key].value}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%', gap: 5 },
  item: { alignItems: 'center', gap: 6 },
  bar: { width: 14, height: 3, borderRadius: 1.5 },
  label: { color: GOLF_COLORS.blue, textAlign: 'center' },
});
