/*
 * Builds the styles of a match header for a theme: a competition row above three cells, with round
 * play buttons. The theme supplies the background colour and the font, while the text is white and
 * the discs are translucent black in any theme.
 */
import { StyleSheet } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL } = StyleMetrics;
/**
 * `as const` keeps the literal types, which the style types need after the spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The middle cell is 100 wide and the sides share the rest: at a width of 400 they get 150 each. A
 * disc's radius must stay half its size, 30 of 60, to remain a circle.
 */
export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    header: {
      ...(isTablet ? { height: 200 } : { aspectRatio: 16 / 9 }),
      width: '100%',
      marginBottom: GUTTER_X_SMALL,
      backgroundColor: colors.background,
    },
    background: { ...StyleSheet.absoluteFill, opacity: 0.5 },
    competition: { ...centred, height: 40, marginTop: GUTTER_SMALL },
    competitionLogo: { width: '50%', height: '100%' },
    fill: { flex: 1 },
    cells: {
      flex: 1,
      flexDirection: 'row',
      alignSelf: 'center',
      width: '100%',
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      paddingBottom: GUTTER,
    },
    side: { ...centred, flex: 1 },
    middle: { ...centred, width: 100 },
    badge: { position: 'relative', top: 0, right: 0 },
    button: { alignItems: 'center', gap: GUTTER_X_SMALL },
    disc: {
      ...centred,
      width: 60,
      height: 60,
      borderRadius: 30,
      backgroundColor: withOpacity(StyleMetrics.BLACK_COLOR, 0.4),
    },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
  }),
);
