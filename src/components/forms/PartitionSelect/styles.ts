/*
 * Turns a realm's theme into the styles of a bordered row that holds a name and a round badge. The
 * selected and disabled entries hold just what changes, so they must come after their base style
 * in a style array.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

const { GUTTER_SMALL, GUTTER_X_SMALL } = StyleMetrics;

/**
 * The badge is a circle because its radius of 9 is half of its 18-point side.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    row: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: GUTTER_SMALL,
      marginBottom: GUTTER_X_SMALL,
      paddingHorizontal: GUTTER_SMALL,
      borderWidth: 1,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      borderColor: 'rgba(255, 255, 255, 0.15)',
      backgroundColor: 'rgba(24, 24, 24, 0.8)',
    },
    selectedRow: { borderColor: colors.primary },
    disabled: { opacity: 0.6 },
    name: {
      flex: 1,
      color: colors.secondary,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    selectedName: { fontFamily: fonts.secondaryBoldName },
    badge: {
      width: 18,
      height: 18,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 9,
      backgroundColor: colors.primary,
    },
  });
