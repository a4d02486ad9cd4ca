/*
 * Holds the styles of the bout list and its cards in two sheets. The first needs no theme and is
 * created once, while the second takes its fonts from the theme and is built through a function.
 * Tablets get larger photos and titles and an outlined card.
 */
import { StyleSheet } from 'react-native';
import { white, withOpacity } from '@/assets/colours';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

const { BLACK_COLOR, GREY_COLOR, WHITE_COLOR, GUTTER_X_SMALL, FONT_SIZE_SMALLEST } = StyleMetrics;
const PHOTO_SIZE = isTablet ? 80 : 60;

/**
 * Two half cells fill a row exactly, so a margin on a cell would push the second one to the next
 * row. The space between cards therefore belongs to the card inside the cell.
 */
export const layout = StyleSheet.create({
  // Without a flex basis of 0, the card also has a height inside a list row.
  container: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch' },
  list: { marginTop: 15 },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  aboveCastBanner: { paddingBottom: 2 * StyleMetrics.GUTTER },
  cell: { width: '100%' },
  halfCell: { width: '50%' },
});

/**
 * Participants are also 50% wide, so they wrap in pairs. Their horizontal padding counts within
 * that width and does not break the pair, as a margin would.
 */
export const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    card: {
      marginBottom: 15,
      marginHorizontal: 10,
      ...(isTablet
        ? {
            backgroundColor: BLACK_COLOR,
            borderWidth: 1,
            borderColor: white(0.4),
            borderRadius: 3,
          }
        : { backgroundColor: withOpacity(StyleMetrics.DARK_GREY_COLOR, 0.6) }),
    },
    title: {
      padding: GUTTER_X_SMALL,
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE : FONT_SIZE_SMALLEST,
      textAlign: 'center',
    },
    line: { height: 1 },
    participants: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      paddingTop: GUTTER_X_SMALL,
    },
    participant: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingHorizontal: 2 },
    mirrored: { flexDirection: 'row-reverse' },
    texts: { flex: 1, paddingHorizontal: StyleMetrics.GUTTER_XX_SMALL },
    description: {
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALLEST,
    },
    name: {
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    photo: { width: PHOTO_SIZE, height: PHOTO_SIZE },
  }),
);
