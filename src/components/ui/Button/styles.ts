/*
 * Builds the button styles for a theme, which supplies the primary colour and the font. `frame` is
 * the base, and the other container styles override parts of it, so they must come later in a
 * style array to take effect.
 */
import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '../StyleMetrics';

/**
 * `loading`, `bare`, `primary` and `secondary` recolour the border but never remove it, so it
 * keeps taking the same space. Half a `PADDING` of margin on each side leaves a whole one between
 * neighbours.
 */
export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    frame: {
      minHeight: 3 * StyleMetrics.FONT_SIZE,
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.PADDING,
      // This padding only shows when the text wraps.
      paddingVertical: StyleMetrics.GUTTER_XX_SMALL,
      marginHorizontal: StyleMetrics.PADDING / 2,
      marginBottom: StyleMetrics.FONT_SIZE,
      borderWidth: 1,
      borderRadius: StyleMetrics.BORDER_RADIUS,
    },
    // Less padding leaves room for a long word in a row of two buttons.
    fullWidth: { flex: 1, width: '100%', paddingHorizontal: StyleMetrics.GUTTER_X_SMALL },
    loading: { backgroundColor: 'transparent', borderColor: 'transparent' },
    bare: {
      alignItems: 'center',
      backgroundColor: 'transparent',
      borderColor: StyleMetrics.BUTTON_BORDER_COLOR,
    },
    primary: { backgroundColor: colors.primary, borderColor: colors.primary },
    secondary: {
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
      borderColor: StyleMetrics.DARK_GREY_COLOR,
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    text: {
      flexShrink: 1,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    fullWidthText: { fontSize: StyleMetrics.FONT_SIZE_TITLE, letterSpacing: 1 },
  }),
);
