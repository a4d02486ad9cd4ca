/*
 * Builds the splash's style sheet from the realm's colours and fonts, shared by the screen, its
 * footer and the set-up progress.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/**
 * The version and the footer are positioned absolutely, so showing or hiding them does not shift
 * the centred logo. The track hides its overflow, which keeps the indicator within the rounded
 * corners, and the indicator's width is supplied by the component that animates it.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.splashBackground,
    },
    logo: { width: 320, height: 80 },
    version: {
      position: 'absolute',
      bottom: StyleMetrics.BOTTOM_SPACE_HEIGHT + StyleMetrics.GUTTER_X_SMALL,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    footer: {
      position: 'absolute',
      bottom: StyleMetrics.GUTTER_BIGGER,
      width: '70%',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
    },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textAlign: 'center',
    },
    track: {
      width: '100%',
      height: StyleMetrics.GUTTER_X_SMALL,
      borderRadius: 5,
      overflow: 'hidden',
      backgroundColor: 'rgba(255, 255, 255, 0.4)',
    },
    indicator: { height: '100%', borderRadius: 5, backgroundColor: StyleMetrics.WHITE_COLOR },
  });
