import { StyleSheet } from 'react-native';
import { INPUT_CONTAINER_PADDINGS } from '@/components/forms/fields';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

const { BORDER_RADIUS, GUTTER_X_SMALL } = StyleMetrics;

export const styles = StyleSheet.create({
  loader: { height: 240 },
  requirements: {
    ...INPUT_CONTAINER_PADDINGS,
    gap: StyleMetrics.GUTTER_XX_SMALL,
    paddingVertical: GUTTER_X_SMALL,
    borderBottomLeftRadius: BORDER_RADIUS,
    borderBottomRightRadius: BORDER_RADIUS,
    backgroundColor: StyleMetrics.DARK_GREY_COLOR,
  },
});

export const buildTextStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    requirement: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
  });
