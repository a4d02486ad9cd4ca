/*
 * Styles for the score bar, built from the fonts of a theme. The sides grow equally around the
 * clock box, and within a side the flexible gap pushes the score towards the centre.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', height: 40, backgroundColor: white(0.1) },
    side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: GUTTER_SMALL },
    mirrored: { flexDirection: 'row-reverse' },
    strip: { alignSelf: 'stretch', width: GUTTER_X_SMALL },
    gap: { flex: 1 },
    score: {
      minWidth: 52,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
      textAlign: 'center',
    },
    clockBox: {
      minWidth: 60,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: GUTTER_SMALL,
      backgroundColor: white(0.1),
    },
    clock: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  }),
);
