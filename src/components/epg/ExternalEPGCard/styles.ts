import { StyleSheet } from 'react-native';
import { tint, white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { deviceFacts } from '@/platform/deviceFacts';

const { FONT_SIZE, GREY_COLOR, GUTTER_SMALL, GUTTER_X_SMALL, GUTTER_XX_SMALL } = StyleMetrics;

export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    heading: {
      alignSelf: 'flex-start',
      marginTop: StyleMetrics.GUTTER,
      color: GREY_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: FONT_SIZE,
    },
    card: {
      flexDirection: 'row',
      marginTop: GUTTER_SMALL,
      overflow: 'hidden',
      backgroundColor: tint(colors.background),
      ...(deviceFacts.facts.isTablet && {
        borderWidth: 1,
        borderColor: white(0.4),
        borderRadius: 3,
      }),
    },
    texts: {
      flex: 1,
      alignItems: 'flex-start',
      justifyContent: 'center',
      gap: GUTTER_XX_SMALL,
      paddingHorizontal: GUTTER_SMALL,
    },
    live: { position: 'absolute', top: GUTTER_X_SMALL, end: 0, transform: [{ scale: 0.75 }] },
    time: {
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE,
    },
  }),
);
