/*
 * Holds the styles shared by the parts of the event screen: the featured block, the tabs, the
 * fight rows and the athlete summaries. Colours and fonts that depend on the theme come in through
 * perTheme, while spacing, sizes and neutral colours come from StyleMetrics. Components call
 * buildStyles with the current theme when they render, so a change of theme reaches them without
 * any style being edited in place.
 */
import { StyleSheet } from 'react-native';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

/**
 * These do not depend on the theme, so they are read once when the module loads and used by the
 * builder below.
 */
const { GUTTER, GUTTER_SMALL, GUTTER_X_SMALL, WHITE_COLOR, GREY_COLOR, DARK_GREY_COLOR } =
  StyleMetrics;
/**
 * Tablets and phones take different steps of this one scale. A last name, for example, is
 * FONT_SIZE_TITLE on a tablet and FONT_SIZE_SMALL on a phone.
 */
const { FONT_SIZE, FONT_SIZE_SMALL, FONT_SIZE_SMALLER, FONT_SIZE_SMALLEST, FONT_SIZE_TITLE } =
  StyleMetrics;

/**
 * Some values work in pairs. A portrait's margin of -10 on both sides makes neighbours overlap by
 * 20, so two phone portraits of 90 take up 140 in the row. redHalf and blueHalf each inset a badge
 * by half the width, and start and end follow the row when the layout runs right to left. A tab
 * has a transparent bottom border of 2, so selecting it changes only the colour and moves nothing.
 * The summaries share the width left beside the portraits through flex: 1, which keeps the
 * portraits centred.
 */
export const buildStyles = perTheme(({ colors, fonts }) =>
  StyleSheet.create({
    heading: {
      marginBottom: GUTTER_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE_TITLE,
      textAlign: 'center',
    },

    featured: { marginBottom: 1.5 * GUTTER },
    featuredRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
    cornerPhoto: isTablet ? { width: 150, height: 300 } : { width: 100, height: 200 },
    // The padding keeps the button off the names when the column is taller than the photos.
    featuredCentre: {
      width: 120,
      alignItems: 'center',
      gap: GUTTER_X_SMALL,
      paddingVertical: GUTTER_X_SMALL,
    },
    featuredTitle: {
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE,
      textAlign: 'center',
    },
    venue: {
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALLER,
      textAlign: 'center',
    },
    button: {
      alignSelf: 'stretch',
      marginTop: GUTTER_X_SMALL,
      padding: 10,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: colors.primary,
    },
    buttonText: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: FONT_SIZE_SMALLER,
      textAlign: 'center',
    },
    featuredNames: {
      flexDirection: 'row',
      gap: StyleMetrics.GUTTER_BIG,
      paddingHorizontal: GUTTER_SMALL,
    },

    tabs: {
      flexGrow: 0,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: DARK_GREY_COLOR,
      ...(isTablet && { width: 400, alignSelf: 'center' }),
    },
    tabRow: { flexGrow: 1, justifyContent: 'space-evenly' },
    tab: { padding: GUTTER_SMALL, borderBottomWidth: 2, borderBottomColor: 'transparent' },
    selectedTab: { borderBottomColor: colors.primary },
    tabLabel: { color: WHITE_COLOR, fontFamily: fonts.secondaryName, fontSize: FONT_SIZE_SMALL },
    dimmed: { opacity: 0.6 },

    fight: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: GUTTER_SMALL,
      paddingHorizontal: GUTTER_X_SMALL,
      borderBottomWidth: 1,
      borderColor: DARK_GREY_COLOR,
    },
    portraits: { flexDirection: 'row' },
    portrait: {
      marginHorizontal: -10,
      ...(isTablet ? { width: 200, height: 100 } : { width: 90, height: 60 }),
    },
    liveMark: {
      position: 'absolute',
      top: isTablet ? 20 : 5,
      start: 0,
      end: 0,
      alignItems: 'center',
    },
    redHalf: { end: '50%' },
    blueHalf: { start: '50%' },

    summary: { flex: 1, paddingHorizontal: StyleMetrics.GUTTER_XX_SMALL },
    firstName: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: isTablet ? FONT_SIZE_SMALL : FONT_SIZE_SMALLER,
    },
    lastName: {
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: isTablet ? FONT_SIZE_TITLE : FONT_SIZE_SMALL,
    },
    largeName: { fontSize: isTablet ? StyleMetrics.FONT_SIZE_BIGGER : FONT_SIZE_TITLE },
    details: {
      marginTop: 2,
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: isTablet ? FONT_SIZE_SMALLER : FONT_SIZE_SMALLEST,
    },
    largeDetails: { fontSize: FONT_SIZE_SMALLER },
  }),
);
