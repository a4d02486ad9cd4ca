/*
 * Holds the styles shared by the banner and its team cells.
 */
import { StyleSheet } from 'react-native';
import { BOLD } from '@/config/boldWeight';
import { STATS_UI_COLORS } from '../colors';
import { baseText } from '../text';

/**
 * Both team cells have flex 1, so they take equal widths and the box stays in the middle. The name
 * may shrink, which lets a long one be cut before the logo is squeezed.
 */
export const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center' },
  score: { ...baseText, minWidth: 30, textAlign: 'center' },
  box: {
    flexDirection: 'row',
    gap: 6,
    marginHorizontal: 8,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: STATS_UI_COLORS.darkGrey,
  },
  period: { ...baseText, opacity: 0.9 },
  time: { ...baseText, minWidth: 32, fontWeight: BOLD, textAlign: 'center', opacity: 0.9 },
  team: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  reversed: { flexDirection: 'row-reverse' },
  name: { ...baseText, flexShrink: 1, marginHorizontal: 5, opacity: 0.6 },
});
