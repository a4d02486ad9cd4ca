/*
 * Styles for the leaderboard's list, its header and the cut divider.
 */
import { StyleSheet } from 'react-native';
import { GOLF_COLORS } from '@/components/stats/golf';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { windowInsets } from '@/platform/window/insets';

/**
 * Shared with the scroll offset in LeaderboardList, so the header's real height and the resting
 * place of a pressed row change together.
 */
export const HEADER_HEIGHT = 34;

export const styles = StyleSheet.create({
  list: { flex: 1, marginTop: StyleMetrics.GUTTER_SMALL },
  table: { backgroundColor: GOLF_COLORS.white },
  header: {
    height: HEADER_HEIGHT,
    marginBottom: 0,
    borderBottomWidth: 1,
    borderBottomColor: GOLF_COLORS.silver,
  },
  aboveHomeIndicator: { paddingBottom: windowInsets.current().bottom },
  // The error's text is white.
  pageError: { backgroundColor: GOLF_COLORS.blue },
  cut: { padding: StyleMetrics.GUTTER_SMALL },
});
