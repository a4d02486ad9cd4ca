/*
 * Styles for the event list and its rows, split by whether they need the theme.
 */
import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { GUTTER, GUTTER_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * Uses no theme value, so one fixed sheet serves every theme.
 */
export const listStyles = StyleSheet.create({
  content: { paddingHorizontal: StyleMetrics.CONTENT_PADDING, paddingBottom: GUTTER },
});

/**
 * Only the fonts come from the theme here. The box already has a transparent border of 1, and
 * liveBox changes just its colour, so the text does not shift when an event goes live.
 */
export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    heading: {
      marginVertical: GUTTER_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    box: {
      flexDirection: 'row',
      alignItems: 'baseline',
      gap: GUTTER_SMALL,
      marginBottom: GUTTER_SMALL,
      padding: 16,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
    },
    liveBox: { borderColor: StyleMetrics.ERROR_COLOR },
    texts: { flex: 1, gap: StyleMetrics.GUTTER_XX_SMALL },
    title: { color: WHITE_COLOR, fontFamily: fonts.primaryName, fontSize: StyleMetrics.FONT_SIZE },
    description: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      opacity: 0.6,
    },
  }),
);
