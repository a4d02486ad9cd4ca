/*
 * Builds the style sheet for a line-up: its box, headings, the home and away tabs, and the player
 * rows with their marks. Only the fonts come from the theme; sizes come from the shared metrics,
 * and the translucent whites from the colour helper. The small variants of text, tab and row hold
 * just the values that differ, so they have to follow their base style in a style array.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { BORDER_RADIUS, GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

export const buildStyles = perTheme(({ fonts }) => {
  // Both headings spread this first and then add their own margins and size. It is built inside
  // the callback because the font depends on the theme.
  const heading = { color: WHITE_COLOR, fontFamily: fonts.secondaryBoldName };
  // An idle tab already has a border, but a transparent one, and the active style changes only
  // colours, so selecting a tab shifts no layout. The home tab rounds the start corners and the
  // away tab the end corners, so that side by side they form one rounded bar.
  return StyleSheet.create({
    lineUp: { paddingHorizontal: StyleMetrics.CONTENT_PADDING },
    smallLineUp: { padding: GUTTER_SMALL },
    box: { borderRadius: BORDER_RADIUS, backgroundColor: white(0.1) },

    text: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    smallText: { fontSize: StyleMetrics.FONT_SIZE_SMALLEST },
    dimmed: { color: white(0.5) },
    heading: {
      ...heading,
      marginTop: GUTTER,
      marginBottom: GUTTER_SMALL,
      fontSize: StyleMetrics.FONT_SIZE,
    },
    smallHeading: { ...heading, marginTop: GUTTER_SMALL, fontSize: StyleMetrics.FONT_SIZE_SMALLER },
    managerLine: { flexDirection: 'row', justifyContent: 'space-between', gap: GUTTER_SMALL },
    manager: { flexShrink: 1, color: white(0.6), fontFamily: fonts.secondaryName },

    tabs: { flexDirection: 'row' },
    tab: {
      flex: 1,
      justifyContent: 'center',
      minHeight: 40,
      borderWidth: 2,
      borderColor: 'transparent',
      backgroundColor: white(0.1),
    },
    smallTab: { minHeight: 32, borderWidth: 1 },
    activeTab: { borderColor: white(0.5), backgroundColor: white(0.25) },
    homeTab: { borderTopStartRadius: BORDER_RADIUS, borderBottomStartRadius: BORDER_RADIUS },
    awayTab: { borderTopEndRadius: BORDER_RADIUS, borderBottomEndRadius: BORDER_RADIUS },
    tabContent: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: GUTTER_X_SMALL,
    },
    reversed: { flexDirection: 'row-reverse' },

    separator: { height: 1, backgroundColor: white(0.15) },
    inset: { marginHorizontal: GUTTER },
    row: { flexDirection: 'row', alignItems: 'center', gap: GUTTER_X_SMALL, minHeight: 44 },
    smallRow: { gap: 0, minHeight: 28 },
    number: { minWidth: 18, fontVariant: ['tabular-nums'] },
    name: { flex: 1 },
    smallName: { flexShrink: 1, width: '66%' },
    marks: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto' },
    slot: { alignItems: 'center', minWidth: 15 },
    substitutions: { alignItems: 'flex-end' },
    substitutionColumn: { minWidth: 38 },
  });
});
