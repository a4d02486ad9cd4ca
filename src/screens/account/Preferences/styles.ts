/*
 * Builds the dark translucent backdrop for the loader and the small grey section titles, which
 * take their bold font from the realm's theme.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    veil: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
    title: {
      alignSelf: 'flex-start',
      marginBottom: 8,
      marginHorizontal: 16,
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
  });
