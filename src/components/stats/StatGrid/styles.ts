/*
 * Holds the grid's look: a heading cell that starts at 30% and grows, and dimmed, centred value
 * cells whose width the component sets.
 */
import { StyleSheet } from 'react-native';
import { STATS_UI_COLORS } from '../colors';
import { baseText } from '../text';

export const styles = StyleSheet.create({
  grid: { gap: 20, padding: 8, borderRadius: 4, backgroundColor: STATS_UI_COLORS.darkGrey },
  row: { flexDirection: 'row' },
  firstCell: { width: '30%', flexGrow: 1, flexDirection: 'row' },
  cell: { minWidth: 10, flexDirection: 'row', justifyContent: 'center', opacity: 0.6 },
  text: { ...baseText, flexShrink: 1, fontSize: 12 },
});
