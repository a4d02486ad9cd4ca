/*
 * Builds the styles shared by a single tag and by the scrolling line, from fixed metrics plus the
 * theme's colours and fonts.
 */
import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { CONTENT_PADDING, FONT_SIZE_SMALLER, GUTTER_XX_SMALL } = StyleMetrics;

/**
 * The margin of tagline and the padding of tags cancel out: the scroll area grows by
 * CONTENT_PADDING on both sides, while the first tag still starts level with the surrounding
 * content. Change the two together.
 */
export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    tag: {
      paddingHorizontal: GUTTER_XX_SMALL,
      paddingVertical: GUTTER_XX_SMALL / 2,
      borderRadius: 3,
      backgroundColor: StyleMetrics.LIGHT_GREY_COLOR,
    },
    withGap: { marginEnd: StyleMetrics.GUTTER_SMALL },
    text: {
      color: colors.background,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALLER,
      // The line height keeps descenders from being clipped.
      lineHeight: 1.3 * FONT_SIZE_SMALLER,
      textAlign: 'center',
    },

    // The negative margin lets tags scroll to the edges of the screen.
    tagline: { flexGrow: 0, marginHorizontal: -CONTENT_PADDING },
    tags: { paddingHorizontal: CONTENT_PADDING },
    fullWidth: { flexGrow: 1 },
    tagInLine: { paddingHorizontal: FONT_SIZE_SMALLER, paddingVertical: FONT_SIZE_SMALLER / 3 },
  }),
);
