/*
 * Holds the layout of a row with two values around a label and a thin bar beneath, with the fonts
 * taken from the theme. The bar's width is set in buildStyles and its offset in barPositions, so a
 * change to one calls for a change to the other.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { GUTTER, GUTTER_X_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * For a 60% bar, left ends at 48% and right begins at 52%, so each keeps to its own half.
 */
export const barPositions = StyleSheet.create({
  left: { start: '-12%' },
  none: { start: '20%' },
  right: { start: '52%' },
});

/**
 * The track needs its hidden overflow, because the left and right bars reach 12% beyond it.
 */
export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    row: { paddingVertical: GUTTER_X_SMALL },
    line: { flexDirection: 'row', alignItems: 'center', paddingBottom: GUTTER_X_SMALL },
    left: { flex: 1, alignItems: 'flex-end' },
    right: { flex: 1, alignItems: 'flex-start' },
    value: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE,
      fontVariant: ['tabular-nums'],
    },
    label: {
      width: isTablet ? '50%' : 200,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
      opacity: 0.7,
    },
    track: {
      height: 1,
      marginHorizontal: GUTTER,
      overflow: 'hidden',
      backgroundColor: white(0.1),
    },
    bar: { position: 'absolute', width: '60%', height: 1 },
  }),
);
