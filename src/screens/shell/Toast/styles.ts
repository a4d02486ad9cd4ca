/*
 * Builds the toast's style sheet: a touch-transparent strip 15% above the bottom, with a rounded
 * pill inside it.
 */
import { StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/**
 * The pill's colour comes from the realm's background, or from black if that is missing or empty.
 * Its width stays between 120 and the tablet content limit, so long messages wrap.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: {
      position: 'absolute',
      bottom: '15%',
      width: '100%',
      alignItems: 'center',
      pointerEvents: 'none',
    },
    pill: {
      minWidth: 120,
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      marginHorizontal: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.GUTTER,
      borderRadius: 35,
      backgroundColor: tint(colors.background || StyleMetrics.BLACK_COLOR),
      shadowColor: StyleMetrics.BLACK_COLOR,
      shadowOffset: { width: 1, height: 5 },
      shadowRadius: 4,
      shadowOpacity: 1,
      elevation: 5,
    },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
  });
