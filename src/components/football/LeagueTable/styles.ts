/*
 * Splits the table's styles in two: `layout` is built once and doesn't depend on the theme, while
 * `buildStyles` adds the theme's primary colour and font. `LeagueTableRow` applies the base
 * entries first and overrides such as `header`, `active` and `first` after them.
 */
import { StyleSheet } from 'react-native';
import { white, withOpacity } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { BORDER_RADIUS, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * The columns around `team` take at least 22 + 12 + 5 * 26 = 164, and `team` gets what is left.
 * `value` is a box 14 wide, centred in its cell of 26, so 3 and 12 end at the same right edge as
 * long as they fit in it.
 */
export const layout = StyleSheet.create({
  screen: { paddingHorizontal: StyleMetrics.CONTENT_PADDING, paddingBottom: StyleMetrics.GUTTER },
  empty: { minHeight: 270 },
  separator: { height: 1, backgroundColor: white(0.2) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingStart: GUTTER_SMALL,
    paddingEnd: GUTTER_X_SMALL,
    backgroundColor: white(0.1),
  },
  header: { height: 30, backgroundColor: 'transparent' },
  first: { borderTopLeftRadius: BORDER_RADIUS, borderTopRightRadius: BORDER_RADIUS },
  last: { borderBottomLeftRadius: BORDER_RADIUS, borderBottomRightRadius: BORDER_RADIUS },
  position: { minWidth: 22, alignItems: 'flex-start' },
  change: { width: 12, alignItems: 'center' },
  team: { flex: 1, flexDirection: 'row', paddingStart: GUTTER_X_SMALL },
  cell: { minWidth: 26, alignItems: 'center' },
  // Digits line up on the right in every language.
  value: { direction: 'ltr', minWidth: 14, alignItems: 'flex-end' },
});

export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    active: { backgroundColor: withOpacity(colors.primary, 0.4) },
    text: {
      flexShrink: 1,
      color: white(0.5),
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    bright: { color: WHITE_COLOR },
    heading: { fontSize: StyleMetrics.FONT_SIZE_SMALLER },
    round: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLEST,
      textAlign: 'center',
    },
  }),
);
