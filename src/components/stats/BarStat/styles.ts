/*
 * Holds the styles for a single bar and for the row that compares two of them.
 */
import { StyleSheet } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { STATS_UI_COLORS } from '../colors';
import { baseText } from '../text';

/**
 * `fromStart` and `fromEnd` mirror a row without changing the order of its children. The name's
 * `paddingBottom` of 10 has to match the track's height of 4 plus its margin of 6, or the name
 * would leave the line of the labels.
 */
export const styles = StyleSheet.create({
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
