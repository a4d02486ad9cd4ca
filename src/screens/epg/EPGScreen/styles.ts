/*
 * Builds themed styles for a sheet with a header row, a scrolling description that fades at both
 * ends, and a footer. The theme supplies just the fonts; sizes come from StyleMetrics and the
 * constants here.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { ACTION_SHEET_PADDING, FONT_SIZE, FONT_SIZE_SMALL, GUTTER_SMALL } = StyleMetrics;
/**
 * The fade height is also the description's vertical padding, which keeps the outermost lines
 * readable at either end of the scroll.
 */
const FADE_HEIGHT = 20;
const CLOSE_BUTTON_SPACE = 30;

/**
 * Line heights are multiples of the font size, so a new font size carries them along. The bottom
 * padding is the larger of the sheet's padding and the bottom space, not their sum.
 */
export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    sheet: {
      flexShrink: 1,
      minHeight: 180,
      paddingTop: StyleMetrics.GUTTER_X_SMALL,
      paddingHorizontal: ACTION_SHEET_PADDING,
      paddingBottom: Math.max(StyleMetrics.BOTTOM_SPACE_HEIGHT, ACTION_SHEET_PADDING),
    },
    header: { flexDirection: 'row', alignItems: 'center', paddingEnd: CLOSE_BUTTON_SPACE },
    image: {
      width: StyleMetrics.DETAILED_CARD_IMAGE_WIDTH,
      height: StyleMetrics.DETAILED_CARD_IMAGE_HEIGHT,
      marginEnd: GUTTER_SMALL,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      overflow: 'hidden',
    },
    texts: { flex: 1, alignItems: 'flex-start' },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE,
      lineHeight: 1.4 * FONT_SIZE,
    },
    details: {
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALL,
      lineHeight: 1.3 * FONT_SIZE_SMALL,
    },
    description: { flexShrink: 1 },
    descriptionContent: { alignItems: 'flex-start', paddingVertical: FADE_HEIGHT },
    fade: { position: 'absolute', width: '100%', height: FADE_HEIGHT, pointerEvents: 'none' },
    button: { marginHorizontal: 0, marginBottom: 0 },
    footer: { marginTop: 'auto' },
    footerWithoutDescription: { paddingTop: StyleMetrics.GUTTER },
  }),
);
