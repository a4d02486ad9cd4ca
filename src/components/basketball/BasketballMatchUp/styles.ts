/*
 * Spacing and panel looks for the match-up tab, fixed when the module loads, so nothing here
 * follows the theme.
 */
import { StyleSheet } from 'react-native';
import { STATS_UI_COLORS } from '@/components/stats/colors';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

export const styles = StyleSheet.create({
  content: {
    gap: 30,
    paddingHorizontal: StyleMetrics.GUTTER,
    paddingTop: StyleMetrics.GUTTER_SMALL,
    paddingBottom: 40,
  },
  panel: { padding: 8, borderRadius: 8, backgroundColor: STATS_UI_COLORS.darkGrey },
  bars: { gap: 25 },
});
