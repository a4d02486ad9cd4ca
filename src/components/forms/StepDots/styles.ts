/*
 * Turns a realm's theme into the styles of numbered step dots and the lines between them, with
 * separate entries for what an active or passed step changes.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

const { PADDING, WHITE_COLOR } = StyleMetrics;
const HALF_WHITE = 'rgba(255, 255, 255, 0.5)';

/**
 * Half of `PADDING` as the radius makes each dot a circle, so width, height and radius must change
 * together. `activeNumber` overrides the colour of `number`, so it has to follow it in a style
 * array.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      marginVertical: StyleMetrics.GUTTER_SMALL,
    },
    line: { width: 24, height: 1, backgroundColor: HALF_WHITE },
    dot: {
      width: PADDING,
      height: PADDING,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: PADDING / 2,
      borderColor: HALF_WHITE,
    },
    active: { backgroundColor: WHITE_COLOR },
    passed: { backgroundColor: colors.primary },
    number: {
      color: HALF_WHITE,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    activeNumber: { color: colors.primary },
  });
