/*
 * Builds the styles for a centred column that fills a phone and stops at a maximum width on a
 * tablet. The list's top padding clears the status bar and the top bar.
 */
import { StyleSheet } from 'react-native';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

const { FONT_SIZE, GUTTER, GUTTER_SMALL } = StyleMetrics;

/**
 * The back button is positioned absolutely, so it takes no room in the header and the title stays
 * centred. The line height follows the font size: 16 would give 24.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    column: {
      width: '100%',
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      alignSelf: 'center',
      paddingHorizontal: GUTTER,
    },
    list: { paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT },
    footer: { paddingTop: GUTTER_SMALL, paddingBottom: StyleMetrics.BOTTOM_SPACE_HEIGHT },
    header: { justifyContent: 'center', marginBottom: GUTTER },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE,
      lineHeight: 1.5 * FONT_SIZE,
      textAlign: 'center',
    },
    back: { position: 'absolute', start: 0, padding: 6, paddingBottom: 6 },
  });
