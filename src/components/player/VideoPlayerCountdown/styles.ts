import { StyleSheet } from 'react-native';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    centered: { textAlign: 'center' },
    row: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
    event: {
      flex: 3,
      alignItems: 'flex-start',
      justifyContent: 'center',
      paddingTop: getStatusBarHeight(),
      paddingHorizontal: 3 * StyleMetrics.PADDING,
    },
    fightCard: { flex: 2, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: 1.5 * StyleMetrics.FONT_SIZE_TITLE,
    },
    date: {
      marginBottom: StyleMetrics.GUTTER_BIG,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      opacity: 0.8,
    },
    button: { marginTop: StyleMetrics.GUTTER_BIG, marginBottom: 0, marginHorizontal: 0 },
  });
