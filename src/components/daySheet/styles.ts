/*
 * Splits the styles of the day sheet in two: a constant sheet for layout, and a builder for what
 * depends on the realm's fonts and colours.
 */
import { StyleSheet } from 'react-native';
import { white, withOpacity } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, GUTTER_XX_SMALL, TEXT_COLOR, WHITE_COLOR } =
  StyleMetrics;

/**
 * Two text columns of 27.5% and three score columns of 15% add up to 100%. Each tab has a
 * transparent bottom border, so activating one only recolours it and moves nothing.
 */
export const layout = StyleSheet.create({
  // Darker than the panel alone, so that small figures can be read over a bright video.
  sheet: {
    flex: 1,
    backgroundColor: withOpacity(StyleMetrics.BLACK_COLOR, 0.45),
    paddingHorizontal: GUTTER_SMALL,
  },
  tabs: { flexGrow: 1, justifyContent: 'space-evenly' },
  tab: {
    justifyContent: 'center',
    minHeight: 40,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
    paddingHorizontal: GUTTER_SMALL,
  },
  gap: { height: GUTTER_X_SMALL },
  rows: { paddingBottom: GUTTER },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  shaded: { backgroundColor: white(0.06) },
  scoreColumn: { width: '15%', flexShrink: 1 },
  textColumn: { width: '27.5%', flexShrink: 1, paddingHorizontal: GUTTER_XX_SMALL },
  flexibleColumn: { flex: 1, paddingHorizontal: GUTTER_XX_SMALL },
  centred: { textAlign: 'center' },
  active: { color: WHITE_COLOR },
});

/**
 * The tab strip neither grows nor shrinks, because a ScrollView would otherwise take a share of
 * the height that the table needs. Tabular figures have equal widths, which keeps the digits of
 * scores aligned from row to row.
 */
export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    tabRow: {
      flexGrow: 0,
      flexShrink: 0,
      borderBottomWidth: 1,
      borderBottomColor: TEXT_COLOR,
    },
    activeTab: { borderBottomColor: colors.primary },
    tabTitle: {
      color: TEXT_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    heading: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    cell: {
      color: TEXT_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      fontVariant: ['tabular-nums'],
    },
  }),
);
