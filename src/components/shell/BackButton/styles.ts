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
    // The free space on the other side keeps it there, whichever way the page runs.
    left: { marginRight: 'auto' },
    right: { marginLeft: 'auto' },
    label: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  });
