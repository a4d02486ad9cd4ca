import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { em, StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR, GREY_COLOR } = StyleMetrics;
const PHOTO = isTablet ? { width: 120, height: 258 } : { width: 80, height: 172 };

export const buildStyles = perTheme(({ fonts }) => {
  const centred = {
    color: WHITE_COLOR,
    fontFamily: fonts.secondaryName,
    textAlign: 'center',
  } as const;
  return StyleSheet.create({
    content: { gap: GUTTER_X_SMALL, paddingBottom: GUTTER + StyleMetrics.BOTTOM_SPACE_HEIGHT },
    header: { flexDirection: 'row', marginBottom: GUTTER, paddingHorizontal: GUTTER_X_SMALL },
    corner: { flex: 1, alignItems: 'center' },
    photo: PHOTO,
    firstName: { ...centred, marginTop: GUTTER_X_SMALL, fontSize: StyleMetrics.FONT_SIZE_SMALLER },
    lastName: { ...centred, fontFamily: fonts.primaryName, fontSize: StyleMetrics.FONT_SIZE_TITLE },

    centre: {
      width: isTablet ? 200 : 100,
      minHeight: PHOTO.height,
      alignSelf: 'flex-start',
      alignItems: 'center',
      justifyContent: 'center',
    },
    liveNow: { marginBottom: GUTTER_SMALL },
    caption: { ...centred, color: GREY_COLOR, fontSize: StyleMetrics.FONT_SIZE_SMALL },
    round: { ...centred, fontFamily: fonts.primaryName, fontSize: em(2.5) },
    clock: {
      ...centred,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
      fontVariant: ['tabular-nums'],
    },
    // Two lines are reserved, so that the clock stays in place when the status changes.
    status: {
      ...centred,
      minHeight: em(2),
      marginTop: GUTTER_X_SMALL,
      color: GREY_COLOR,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
      lineHeight: em(1),
    },
  });
});
