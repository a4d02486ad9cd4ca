/*
 * Provides the logo width and the styles of the channel list. The heights of headings and rows
 * come from the shared guide layout, so a change there alters this list too.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';
import { EPG_CATEGORY_SEPARATOR, EPG_CHANNEL_HEIGHT } from '../layout';

/**
 * The component halves this for the height, which gives a box of 70 by 35.
 */
export const LOGO_WIDTH = 70;

/**
 * A plain function that creates the styles anew on each call. In `category` the line height equals
 * the height, which centres a single line of text vertically.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    guide: { paddingHorizontal: StyleMetrics.CONTENT_PADDING },
    title: {
      paddingTop: StyleMetrics.GUTTER,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    category: {
      height: EPG_CATEGORY_SEPARATOR,
      lineHeight: EPG_CATEGORY_SEPARATOR,
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    channel: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      height: EPG_CHANNEL_HEIGHT,
    },
    texts: { flex: 1 },
    programme: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    name: {
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
  });
