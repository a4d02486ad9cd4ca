import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { CONTENT_PADDING, GREY_COLOR, GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR } =
  StyleMetrics;
const TOUCH_SIZE = 44;
const CARD_COLOR = '#1A1A1A';
const SIDE_MARGIN = isTablet ? CONTENT_PADDING : GUTTER_SMALL;

export const CARD_HEIGHT = isTablet ? 130 : 100;

export const buildStyles = perTheme(({ colors, fonts }) => {
  const title = { color: WHITE_COLOR, fontFamily: fonts.primaryName };
  const text = { color: WHITE_COLOR, fontFamily: fonts.secondaryName };
  return StyleSheet.create({
    screen: { flex: 1 },
    empty: { minHeight: 300, justifyContent: 'center', paddingVertical: GUTTER },

    header: { gap: GUTTER_SMALL, paddingBottom: GUTTER_SMALL },
    tabs: { flexDirection: 'row', marginHorizontal: SIDE_MARGIN },
    tab: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      height: TOUCH_SIZE,
      borderBottomWidth: 2,
      borderBottomColor: StyleMetrics.DARK_GREY_COLOR,
    },
    activeTab: { borderBottomColor: colors.primary },
    tabText: { ...title, color: GREY_COLOR, fontSize: StyleMetrics.FONT_SIZE },
    activeText: { color: WHITE_COLOR },
    letters: { paddingHorizontal: SIDE_MARGIN },
    letter: {
      alignItems: 'center',
      justifyContent: 'center',
      width: TOUCH_SIZE,
      height: TOUCH_SIZE,
    },
    activeLetter: { backgroundColor: colors.primary },
    letterText: {
      ...title,
      color: white(0.6),
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    heading: {
      ...title,
      alignSelf: 'flex-start',
      marginHorizontal: SIDE_MARGIN,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
    },
    weightFilter: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: TOUCH_SIZE,
      marginHorizontal: SIDE_MARGIN,
      paddingStart: GUTTER_SMALL,
      paddingEnd: GUTTER_X_SMALL,
      borderWidth: 1,
      borderColor: StyleMetrics.MEDIUM_DARK_GREY_COLOR,
      borderRadius: StyleMetrics.BORDER_RADIUS,
    },
    weightText: { ...title, flexShrink: 1, fontSize: StyleMetrics.FONT_SIZE },

    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: isTablet ? GUTTER : GUTTER_SMALL,
      height: CARD_HEIGHT,
      marginHorizontal: SIDE_MARGIN,
      marginBottom: GUTTER_X_SMALL,
      paddingEnd: isTablet ? CONTENT_PADDING : GUTTER_SMALL,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: CARD_COLOR,
      overflow: 'hidden',
    },
    details: { flex: 1, alignItems: 'flex-start', gap: 2 },
    // Line heights are fixed, because some fonts' own would overflow the card.
    name: {
      lineHeight: isTablet ? 34 : 25,
      ...title,
      maxWidth: '100%',
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_BIGGER : StyleMetrics.FONT_SIZE_TITLE,
    },
    nickname: {
      lineHeight: 16,
      ...text,
      maxWidth: '100%',
      color: GREY_COLOR,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    record: {
      lineHeight: isTablet ? 26 : 16,
      ...text,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_TITLE : StyleMetrics.FONT_SIZE_SMALLER,
      fontVariant: ['tabular-nums'],
    },
    viewProfile: {
      ...title,
      paddingHorizontal: GUTTER,
      paddingVertical: GUTTER_SMALL,
      borderWidth: 1,
      borderColor: GREY_COLOR,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  });
});
