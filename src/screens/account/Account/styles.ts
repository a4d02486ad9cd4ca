/*
 * Builds the styles of the delete link from the realm's theme, which supplies its font; the
 * minimum height makes the small underlined text easier to press.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    deleteButton: {
      minHeight: 44,
      alignSelf: 'center',
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.GUTTER,
    },
    deleteText: {
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textDecorationLine: 'underline',
    },
  });
