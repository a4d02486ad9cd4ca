/*
 * Lists statistics as rows with the first team's value, the name and the second team's value. The
 * appearance props apply to the whole list and are passed on to each row.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedText } from '@/components/ui/AnimatedText';
import { Text } from '@/components/ui/Text';
import { baseText, getFontStyle } from './text';

interface Stat {
  /**
   * Also the row's React key, so it must be unique within the list.
   */
  name: string;
  team1: string | number;
  team2: string | number;
}

interface Appearance {
  fontColor?: string;
  fontSizeMultiplier?: number;
  primaryFont?: string;
}

export const HeadToHead = ({ stats, ...appearance }: Appearance & { stats: readonly Stat[] }) => (
  <View>
    {stats.map(stat => (
      <StatRow key={stat.name} {...stat} {...appearance} />
    ))}
  </View>
);

/**
 * The row receives plain values rather than the stat object, so a new array with equal contents
 * does not render it again.
 */
const StatRow = memo(function StatRow({
  name,
  team1,
  team2,
  fontColor: color = 'white',
  fontSizeMultiplier,
  primaryFont: font,
}: Stat & Appearance) {
  // Shared by the name and both values; the font style comes last and so wins over the base text.
  const text = [styles.text, { color }, getFontStyle(12, { font, fontSizeMultiplier })];
  return (
    <View style={styles.row} accessible>
      <View style={styles.value}>
        <AnimatedText style={text}>{team1}</AnimatedText>
      </View>
      <Text style={[text, styles.name]}>{name}</Text>
      <View style={styles.value}>
        <AnimatedText style={text}>{team2}</AnimatedText>
      </View>
    </View>
  );
});

/**
 * The columns take 10%, 80% and 10%, which fill the row and line up from one row to the next.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(255, 255, 255, 0.25)',
  },
  value: { width: '10%', opacity: 0.6 },
  name: { width: '80%', opacity: 0.6 },
  text: { ...baseText, textAlign: 'center' },
});
