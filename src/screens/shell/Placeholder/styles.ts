/*
 * Builds the placeholder's styles from a realm's theme, of which only the fonts are used.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/**
 * An overlay puts its card at the bottom, and flexGrow 0 keeps the card from stretching beyond its
 * content. On a full screen the content's flexGrow 1 lets a short list be centred. The value
 * shrinks, so that a long text wraps within its row.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: { flex: 1, paddingTop: StyleMetrics.TOP_BAR_DRAW_BEHIND_OFFSET },
    overlay: { flex: 1, justifyContent: 'flex-end', padding: StyleMetrics.PADDING },
    card: {
      flexGrow: 0,
      borderRadius: 12,
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
    },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.PADDING,
    },
    name: {
      color: StyleMetrics.TITLE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
      marginBottom: StyleMetrics.GUTTER_SMALL,
    },
    row: { flexDirection: 'row', gap: StyleMetrics.GUTTER_SMALL, maxWidth: '100%' },
    prop: { color: StyleMetrics.GREY_COLOR, fontFamily: fonts.secondaryName },
    value: {
      flexShrink: 1,
      minWidth: 0,
      color: StyleMetrics.TEXT_COLOR,
      fontFamily: fonts.secondaryName,
    },
  });
