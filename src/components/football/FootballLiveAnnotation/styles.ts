/*
 * Holds the styles shared by the overlay, the timeline and its icons, built from the theme's
 * colours and fonts. The vertical offsets of the icons depend on the height of the tick row, so
 * these numbers have to change together.
 */
import { StyleSheet } from 'react-native';
import { white, withOpacity } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;
const ICON_BOX = 16;
/**
 * Exported because the logo image takes its size as a prop, which has to match the box reserved
 * for it below.
 */
export const LOGO_SIZE = 26;

export const buildStyles = perTheme(({ colors, fonts }) => {
  const text = {
    color: WHITE_COLOR,
    fontFamily: fonts.secondaryBoldName,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
  };
  // The icon box is 16 wide and shifted left by 8, so its centre and not its left edge lies on the
  // event's minute. The tick row makes a half 20 high. A home icon at `top: -20` therefore covers
  // the space from 20 to 4 above it, which leaves a gap of 4, and an away icon mirrors that below.
  // `halfTimeText` and `tooltipText` spread `text` first in order to override its size or colour.
  return StyleSheet.create({
    column: { flex: 1 },
    centred: { justifyContent: 'center' },
    tint: { backgroundColor: withOpacity(colors.background, 0.5) },
    buttons: {
      position: 'absolute',
      top: GUTTER,
      right: GUTTER,
      bottom: GUTTER,
      alignItems: 'center',
      justifyContent: 'space-between',
      pointerEvents: 'box-none',
      // Gives the buttons a layer of their own: Chromium otherwise paints the tint twice behind them.
      backfaceVisibility: 'hidden',
    },
    icon: { padding: 0 },
    behindLive: { backgroundColor: StyleMetrics.GREY_COLOR },

    timeline: { flex: 1, alignItems: 'center', paddingLeft: GUTTER_SMALL },
    clubs: { gap: GUTTER_X_SMALL },
    club: { alignItems: 'center', gap: GUTTER_X_SMALL },
    logo: { width: LOGO_SIZE, height: LOGO_SIZE },
    text,
    halves: { flex: 1, alignItems: 'center', paddingHorizontal: 10 },
    half: { flex: 1, marginHorizontal: 8 },
    halfTime: { alignItems: 'center', width: 20 },
    halfTimeText: { ...text, fontSize: StyleMetrics.FONT_SIZE_SMALLEST, textAlign: 'center' },
    ticks: { alignItems: 'center', justifyContent: 'space-around', height: 20 },
    tick: { width: 1, height: 4, backgroundColor: white(0.5) },
    longTick: { height: 12 },

    iconBox: { position: 'absolute', width: ICON_BOX, height: ICON_BOX, marginLeft: -ICON_BOX / 2 },
    home: { top: -20 },
    away: { bottom: -20 },
    iconButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    tooltip: {
      marginBottom: GUTTER_X_SMALL,
      padding: GUTTER_SMALL,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: WHITE_COLOR,
    },
    tooltipText: {
      ...text,
      color: StyleMetrics.BLACK_COLOR,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  });
});
