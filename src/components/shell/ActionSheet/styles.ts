import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export const ROW_HEIGHT = 44;

// Static, because every row of a long list would otherwise compile them again.
export const optionStyles = StyleSheet.create({
  list: { flexGrow: 0 },
  rows: {
    paddingTop: StyleMetrics.GUTTER_SMALL,
    paddingBottom: Math.max(StyleMetrics.BOTTOM_SPACE_HEIGHT, StyleMetrics.GUTTER_SMALL),
  },
  separator: {
    height: StyleSheet.hairlineWidth,
    marginStart: StyleMetrics.ACTION_SHEET_PADDING,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: StyleMetrics.GUTTER_SMALL,
    paddingHorizontal: StyleMetrics.ACTION_SHEET_PADDING,
    // The list would otherwise clip the focus outline.
    outlineOffset: -2,
  },
  option: {
    flexShrink: 1,
    color: 'rgba(255, 255, 255, 0.7)',
    fontSize: StyleMetrics.FONT_SIZE,
  },
  destructive: { color: StyleMetrics.ERROR_COLOR },
});

export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: StyleMetrics.GUTTER_SMALL,
    },
    back: { marginEnd: StyleMetrics.GUTTER_X_SMALL },
    backIcon: { padding: 0 },
    input: {
      height: 44,
      paddingHorizontal: StyleMetrics.GUTTER_SMALL,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: 'rgba(255, 255, 255, 0.6)',
      color: StyleMetrics.WHITE_COLOR,
    },
    buttons: { marginTop: StyleMetrics.GUTTER },
    headerTitle: {
      flexShrink: 1,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
    },
  });
