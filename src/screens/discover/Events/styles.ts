import { StyleSheet } from 'react-native';
import { white } from '@/assets/colours';
import { em, StyleMetrics } from '@/components/ui/StyleMetrics';
import { BOLD } from '@/config/boldWeight';
import type { RealmTheme } from '@/services/realm';
import { isTablet } from '@/services/utilities';

const { CONTENT_PADDING, GUTTER, GUTTER_SMALL, GUTTER_XX_SMALL, WHITE_COLOR } = StyleMetrics;

export const listStyles = StyleSheet.create({
  content: { paddingBottom: GUTTER },
  whereToWatch: {
    flexGrow: 0,
    alignSelf: 'flex-start',
    justifyContent: 'flex-start',
    maxWidth: '100%',
  },
  /** Holds the spinner until the first bout replaces it. */
  fights: { minHeight: 100 },
});

export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    featured: { paddingBottom: 2 * StyleMetrics.PADDING },
    backdrop: StyleSheet.absoluteFill,
    backdropImage: { width: '100%', height: '100%' },
    featuredTexts: { padding: GUTTER, paddingHorizontal: isTablet ? CONTENT_PADDING : GUTTER },
    featuredTitle: {
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: em(1.8),
      lineHeight: em(1.8),
    },
    // Arabic letters reach below the line that capitals fill.
    featuredTitleRTL: { lineHeight: em(2.5) },
    featuredDate: {
      marginTop: GUTTER_XX_SMALL,
      marginBottom: GUTTER_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },

    heading: {
      marginTop: GUTTER,
      marginHorizontal: CONTENT_PADDING,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    item: { padding: CONTENT_PADDING, paddingBottom: GUTTER_SMALL },
    row: {
      flexDirection: 'row',
      backgroundColor: isTablet ? StyleMetrics.DARK_GREY_COLOR : undefined,
    },
    texts: {
      flex: 1,
      gap: GUTTER_XX_SMALL,
      paddingStart: GUTTER,
      paddingVertical: isTablet ? GUTTER_SMALL : 0,
    },
    title: {
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: isTablet ? 1.2 * StyleMetrics.FONT_SIZE_TITLE : StyleMetrics.FONT_SIZE,
    },
    date: {
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_SMALL : StyleMetrics.FONT_SIZE_SMALLER,
    },
    toggle: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      ...(isTablet
        ? {
            position: 'absolute',
            top: 130,
            end: CONTENT_PADDING + StyleMetrics.GUTTER_BIG,
            padding: GUTTER_XX_SMALL,
            borderWidth: 1,
            borderColor: white(0.4),
            borderRadius: 3,
            opacity: 0.6,
          }
        : // Padding instead of a margin makes the gap part of the touch target.
          { alignSelf: 'center', padding: GUTTER_SMALL }),
    },
    toggleText: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
      fontWeight: BOLD,
    },
  });
