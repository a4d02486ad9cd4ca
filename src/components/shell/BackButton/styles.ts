import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingBottom: StyleMetrics.PADDING / 2,
    },
    // An auto margin keeps the button on its side in both layout directions.
    left: { marginRight: 'auto' },
    right: { marginLeft: 'auto' },
    label: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  });
