import { StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    banner: {
      height: StyleMetrics.DEVICES_BANNER_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.GUTTER_BIG,
      borderBottomWidth: 0.4,
      borderBottomColor: StyleMetrics.BLACK_COLOR,
      backgroundColor: tint(colors.background),
    },
    label: {
      marginStart: StyleMetrics.GUTTER_XX_SMALL,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    loader: { left: 'auto', right: StyleMetrics.GUTTER },
  });
