/*
 * Holds the image size and the themed styles of the now and next panel. SCALE enlarges the image
 * and the gap between the texts on tablets, while the font sizes stay the same.
 */
import { StyleSheet } from 'react-native';
import { mix, white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const SCALE = isTablet ? 1.5 : 1;
/**
 * Width and height share one factor, which keeps the proportions: 160 by 92 on a phone, 240 by 138
 * on a tablet.
 */
export const EPG_NOW_AND_NEXT_IMAGE_WIDTH = 160 * SCALE;
export const EPG_NOW_AND_NEXT_IMAGE_HEIGHT = 92 * SCALE;

/**
 * `now` and `time` set just a colour, as the rest comes from `label`.
 */
export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      paddingTop: StyleMetrics.GUTTER_SMALL,
      paddingHorizontal: StyleMetrics.CONTENT_PADDING,
    },
    texts: { flex: 1, gap: StyleMetrics.GUTTER_X_SMALL * SCALE },
    label: {
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    now: { color: colors.primary },
    time: { color: mix(colors.secondary, StyleMetrics.BLACK_COLOR, 0.2) },
    episode: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      lineHeight: 1.4 * StyleMetrics.FONT_SIZE_SMALL,
    },
  }),
);
