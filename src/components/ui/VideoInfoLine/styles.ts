/*
 * Styles for a row whose label keeps a minimum width while the value takes what is left.
 */
import { StyleSheet } from 'react-native';
import type { RealmTheme } from '@/services/realm';
import { StyleMetrics } from '../StyleMetrics';

/**
 * `minWidth: 0` lets a long value shrink and wrap inside the row in a browser, where flex items
 * otherwise refuse to get narrower than their content.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', marginBottom: StyleMetrics.GUTTER_SMALL },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.tertiaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      lineHeight: 1.45 * StyleMetrics.FONT_SIZE_SMALL,
    },
    label: { minWidth: 110, paddingEnd: StyleMetrics.GUTTER_SMALL, opacity: 0.75 },
    value: { flex: 1, minWidth: 0 },
  });
