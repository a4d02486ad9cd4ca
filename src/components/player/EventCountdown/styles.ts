/*
 * Builds the styles of a header and a row of blocks, each with a value and its unit, from the
 * fonts of a realm's theme.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/**
 * Takes the theme because the font names depend on it; the other values are fixed. Tabular digits
 * have equal widths, so a changing value does not move within its block.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    header: {
      marginBottom: StyleMetrics.GUTTER_SMALL,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    row: { flexDirection: 'row', maxWidth: 400, gap: 6 },
    block: {
      minWidth: 65,
      alignItems: 'center',
      paddingHorizontal: 6,
      paddingVertical: 8,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: 'rgba(0, 0, 0, 0.45)',
    },
    value: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: 30,
      lineHeight: 38,
      fontVariant: ['tabular-nums'],
    },
    unit: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: 11,
      opacity: 0.75,
    },
  });
