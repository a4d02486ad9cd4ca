/*
 * Builds the cookie banner's styles from a realm theme: flat styles for the layout, and a nested
 * `markdown` object for the text. Nothing is cached here, so each call returns a new set.
 */
import { StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

export function buildCookieStyles({ colors, fonts }: RealmTheme) {
  // Shared by paragraphs and links, so a link differs from the text around it only by its
  // underline and margins.
  const text = {
    color: StyleMetrics.WHITE_COLOR,
    fontFamily: fonts.secondaryName,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    lineHeight: StyleMetrics.FONT_SIZE_SMALL,
  };
  // The text and the close button take 85% and 15%, which together fill the banner's row inside
  // its padding.
  return {
    ...StyleSheet.create({
      banner: {
        position: 'absolute',
        bottom: StyleMetrics.GUTTER_SMALL,
        left: StyleMetrics.GUTTER_SMALL,
        right: StyleMetrics.GUTTER_SMALL,
        zIndex: 10,
        elevation: 1,
        flexDirection: 'row',
        alignItems: 'center',
        padding: StyleMetrics.GUTTER_SMALL,
        borderRadius: 12,
        backgroundColor: tint(colors.background),
      },
      text: { width: '85%' },
      close: { width: '15%', alignItems: 'flex-end' },
    }),
    markdown: {
      paragraph: { ...text, marginTop: 0, marginBottom: 0 },
      link: { ...text, textDecorationLine: 'underline' },
    },
  } as const;
}
