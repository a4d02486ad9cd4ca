import { StyleSheet } from 'react-native';
import type { RealmTheme } from '@/services/realm';
import { StyleMetrics } from '../StyleMetrics';

const { FONT_SIZE, GUTTER_X_SMALL, PADDING, WHITE_COLOR } = StyleMetrics;

export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    container: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
    row: { flex: 1, justifyContent: 'center' },
    field: {
      width: '100%',
      // Keeps the text clear of the button.
      paddingEnd: 1.5 * PADDING,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE,
    },
    rightToLeft: { textAlign: 'right' },
    clear: { position: 'absolute', end: GUTTER_X_SMALL },
    counter: {
      margin: GUTTER_X_SMALL,
      // The minimum keeps the field from resizing when the counter loses a digit.
      minWidth: 1.5 * FONT_SIZE,
      fontFamily: fonts.secondaryName,
      textAlign: 'center',
    },
  });
