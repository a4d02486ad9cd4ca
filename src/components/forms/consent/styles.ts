/*
 * Holds the styles of a centred card with a header, a list of rows and buttons, along with the
 * text styles for its markdown. Plain and markdown text share one base, so that both keep the same
 * size and line height.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';
import { isTablet } from '@/services/utilities';

const { BLACK_COLOR, FONT_SIZE_SMALL, GUTTER, GUTTER_SMALL } = StyleMetrics;

/**
 * The line height follows the font size: a size of 10 would give lines of 14.
 */
const smallText = {
  color: BLACK_COLOR,
  fontSize: FONT_SIZE_SMALL,
  lineHeight: 1.4 * FONT_SIZE_SMALL,
};
/**
 * The paragraph entry repeats the base text and adds a small margin of its own.
 */
export const markdownStyles = { body: smallText, paragraph: { ...smallText, marginVertical: 2 } };

/**
 * The card grows with its content up to 70% of the height. `flexGrow: 0` stops a short list from
 * stretching, and `flexShrink: 1` makes a long title wrap beside its neighbour in the header.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    card: {
      width: isTablet ? '50%' : '90%',
      maxHeight: '70%',
      paddingHorizontal: GUTTER,
      borderRadius: 5,
      backgroundColor: StyleMetrics.WHITE_COLOR,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: GUTTER_SMALL,
    },
    title: {
      flexShrink: 1,
      color: BLACK_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    list: { flexGrow: 0 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: GUTTER,
      paddingVertical: GUTTER_SMALL,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: StyleMetrics.DISABLED_BUTTON_COLOR,
    },
    text: { flex: 1 },
    failure: { ...smallText, fontFamily: fonts.secondaryName, marginVertical: GUTTER_SMALL },
    required: {
      alignSelf: 'flex-start',
      color: StyleMetrics.DARK_RED_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    buttons: { marginTop: GUTTER_SMALL },
  });
