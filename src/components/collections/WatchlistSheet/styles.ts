import { StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { DEVICE_HEIGHT, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    sheet: {
      flexShrink: 1,
      paddingTop: StyleMetrics.ACTION_SHEET_PADDING,
      paddingHorizontal: StyleMetrics.ACTION_SHEET_PADDING,
      paddingBottom: StyleMetrics.BOTTOM_SPACE_HEIGHT,
      backgroundColor: tint(colors.background),
    },
    error: {
      color: StyleMetrics.ERROR_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    // A fixed height, so that the sheet does not move when the watchlists arrive.
    add: { flexShrink: 1, height: 0.5 * DEVICE_HEIGHT },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      // Padding enlarges the touch target; hit slops of neighbouring rows would overlap.
      paddingVertical: 12,
      outlineOffset: -2,
    },
    name: {
      flex: 1,
      fontFamily: fonts.secondaryName,
      color: StyleMetrics.WHITE_COLOR,
      fontSize: StyleMetrics.FONT_SIZE,
    },
    footer: { minHeight: 40 },
  });
