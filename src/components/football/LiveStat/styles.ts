/*
 * Styles the statistics headings and the two-column box of match events, with the fonts taken from
 * the theme.
 */
import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';

const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, PADDING, WHITE_COLOR } = StyleMetrics;

export const buildStyles = perTheme(({ fonts }) => {
  // Spread into the minute and the player, which add their own colours.
  const text = { fontFamily: fonts.secondaryName, fontSize: StyleMetrics.FONT_SIZE_SMALL };
  // Events are packed to the end of their row, and the mirrored style reverses the direction, so
  // home rows end at the middle and away rows start there. The player may shrink, so a long name
  // gives way to the minute and icon.
  return StyleSheet.create({
    heading: {
      marginTop: GUTTER,
      marginBottom: GUTTER_X_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    events: {
      flexDirection: 'row',
      gap: GUTTER,
      marginTop: GUTTER_SMALL,
      marginHorizontal: PADDING,
      padding: GUTTER_X_SMALL,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: white(0.05),
    },
    side: { flex: 1 },
    event: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: GUTTER_X_SMALL,
    },
    mirrored: { flexDirection: 'row-reverse' },
    minute: { ...text, color: white(0.6) },
    player: { ...text, flexShrink: 1, color: WHITE_COLOR },
  });
});
