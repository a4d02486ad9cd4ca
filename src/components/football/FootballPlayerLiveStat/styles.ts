/*
 * Holds the styles of the live stat panel: its background layers, its tabs and the stat lines. The
 * theme supplies the background colour and the font names, while the sizes and white tints do not
 * depend on it. `selectedTab` and `selectedTabContent` carry just what differs, so they belong
 * after their base style in a style array.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { em, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { FONT_SIZE_SMALLER, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * `middle` comes to half the row in both cases: `flex: 2` beside two sides of `flex: 1` gives 100,
 * 200 and 100 in a row 400 wide, and `width: '50%'` leaves the sides 100 each.
 */
export const buildStyles = perTheme(({ colors, fonts }) => {
  const bold = { color: WHITE_COLOR, fontFamily: fonts.secondaryBoldName };
  return StyleSheet.create({
    panel: { flex: 1, height: '100%', backgroundColor: colors.background },
    layer: { flex: 1, overflow: 'hidden', backgroundColor: white(0.04) },
    emblem: { position: 'absolute', right: -100, bottom: 20, padding: 0, opacity: 0.04 },
    content: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      minHeight: 270,
    },

    tabs: { flexDirection: 'row', height: em(3) },
    tab: { flex: 1, justifyContent: 'center', backgroundColor: white(0.05) },
    selectedTab: { backgroundColor: white(0.1) },
    tabContent: { alignItems: 'center', gap: 2, opacity: 0.5 },
    selectedTabContent: { opacity: 0.8 },
    tabIcon: { padding: 0 },
    tabLabel: { ...bold, fontSize: StyleMetrics.FONT_SIZE_SMALLEST },
    tabBar: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      height: 2,
      backgroundColor: WHITE_COLOR,
    },

    stats: { paddingVertical: GUTTER_X_SMALL },
    heading: {
      ...bold,
      marginVertical: GUTTER_X_SMALL,
      fontSize: FONT_SIZE_SMALLER,
      textAlign: 'center',
    },
    row: { flexDirection: 'row', alignItems: 'center', paddingVertical: GUTTER_SMALL / 2 },
    side: { flex: 1, alignItems: 'center' },
    middle: isTablet ? { width: '50%' } : { flex: 2 },
    value: { ...bold, fontSize: StyleMetrics.FONT_SIZE_SMALL, fontVariant: ['tabular-nums'] },
    label: {
      color: white(0.7),
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALLER,
      textAlign: 'center',
    },
  });
});
