/*
 * Builds the style sheet for a centred column of text and outlined buttons, with an optional
 * full-screen background.
 */
import { StyleSheet } from 'react-native';
import type { RealmTheme } from '@/services/realm';
import { StyleMetrics } from '../StyleMetrics';

/**
 * Only the font family depends on the theme; the other values are fixed. Each call creates a new
 * style sheet, so callers pass the current realm's theme.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.PADDING,
    },
    // Overlays and the drawer have no dark background of their own.
    fullScreen: { flex: 1, backgroundColor: StyleMetrics.BLACK_COLOR },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    button: {
      minWidth: 120,
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.PADDING,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: StyleMetrics.WHITE_COLOR,
    },
  });
