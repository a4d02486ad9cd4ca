/*
 * Builds the text styles for a theme, which supplies the font. A variant goes on top of `text`:
 * `regular` replaces its colour and size, while `bold` only adds a line height.
 */
import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '../StyleMetrics';

export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    text: {
      marginBottom: StyleMetrics.FONT_SIZE,
      color: StyleMetrics.TEXT_COLOR,
      fontFamily: fonts.tertiaryName,
      fontSize: StyleMetrics.FONT_SIZE,
    },
    bold: { lineHeight: 1.4 * StyleMetrics.FONT_SIZE },
    regular: {
      color: 'rgba(255, 255, 255, 0.6)',
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      lineHeight: 1.2 * StyleMetrics.FONT_SIZE_SMALL,
    },
  }),
);
