/*
 * Builds the upgrade screen's styles from the realm's theme, which supplies the font.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';
import { getTopMarginForPlatform } from '@/services/utilities';

/**
 * The margin below the logo leaves out 20, because the column's gap adds the same amount again.
 * The large bottom padding lifts the centred column above the footer, which is positioned
 * absolutely and would otherwise not push it up.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      marginTop: getTopMarginForPlatform(),
      backgroundColor: StyleMetrics.BLACK_COLOR,
    },
    column: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 20,
      padding: 40,
      paddingBottom: 200,
    },
    logo: {
      width: '100%',
      height: 4 * StyleMetrics.FONT_SIZE_TITLE,
      marginBottom: StyleMetrics.FONT_SIZE_TITLE - 20,
    },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    footer: { position: 'absolute', bottom: 30, left: 40, right: 40, alignItems: 'center' },
    button: { maxWidth: 860, marginHorizontal: 0, marginBottom: 0 },
  });
