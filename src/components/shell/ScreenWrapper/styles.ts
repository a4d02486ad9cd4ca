/*
 * Builds the styles that the screen wrapper, its top cover and the offline bar share, from the
 * colours and fonts of a theme.
 */
import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { windowInsets } from '@/platform/window/insets';

/**
 * The bottom inset is read when this builder runs, not when a screen uses the style. `cover` lets
 * touches through to the content beneath it, while `edge` lies above the content to take them, and
 * uses `start` so that it follows the layout direction.
 */
export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    cover: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10, pointerEvents: 'none' },
    statusBar: { backgroundColor: colors.background },
    content: { flex: 1 },
    aboveHomeIndicator: { marginBottom: windowInsets.current().bottom },
    edge: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      start: 0,
      width: StyleMetrics.PADDING,
      zIndex: 1000,
    },
    offline: {
      height: StyleMetrics.OFFLINE_BANNER_HEIGHT,
      justifyContent: 'center',
      backgroundColor: colors.primary,
    },
    offlineText: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
      // The Arabic font's own line is taller than the bar.
      lineHeight: StyleMetrics.OFFLINE_BANNER_HEIGHT,
      textAlign: 'center',
    },
  }),
);
