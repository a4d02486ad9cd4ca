import { StyleSheet } from 'react-native';
import { STATS_UI_COLORS } from '@/components/stats/colors';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { deviceFacts } from '@/platform/deviceFacts';

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, PADDING, WHITE_COLOR } = StyleMetrics;

export const layout = StyleSheet.create({
  list: { paddingHorizontal: PADDING, paddingBottom: GUTTER + deviceFacts.facts.bottomInset },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: GUTTER_X_SMALL,
    padding: GUTTER_SMALL,
    borderRadius: 8,
    backgroundColor: STATS_UI_COLORS.lightGrey,
  },
  team: { flex: 1, flexDirection: 'row' },
  middle: { width: 124, alignItems: 'center' },
  // Separate texts, so that each score stays beside its team in a right-to-left layout.
  score: { flexDirection: 'row' },
});

export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    date: {
      paddingVertical: GUTTER_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
    score: {
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
      fontVariant: ['tabular-nums'],
    },
    status: {
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
  }),
);
