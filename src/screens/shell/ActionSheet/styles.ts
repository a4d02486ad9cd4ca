/*
 * Builds the styles of a bottom sheet from a realm's theme. The theme supplies the title's font
 * and the header's background, while the other sizes and colours are fixed or come from
 * StyleMetrics.
 */
import { StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/**
 * The stage aligns the sheet to the bottom, and its top padding keeps a tall sheet off the upper
 * edge. Clipping belongs to the body, because the indicator is a child of the sheet placed 14
 * above it. The sheet's limit is two thirds of the device width but at least 600, so a width of
 * 1200 gives 800.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    // A mouse drag would otherwise select text.
    screen: { flex: 1, userSelect: 'none' },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: StyleMetrics.BLACK_COLOR },
    aboveKeyboard: { flex: 1 },
    stage: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'flex-end',
      paddingTop: StyleMetrics.GUTTER,
    },
    // The sheet shrinks so that content taller than the screen scrolls inside it.
    sheet: { flexShrink: 1, width: '100%', maxWidth: Math.max((DEVICE_WIDTH * 2) / 3, 600) },
    indicator: {
      position: 'absolute',
      top: -14,
      alignSelf: 'center',
      width: 40,
      height: 4,
      borderRadius: 2,
      backgroundColor: StyleMetrics.GREY_COLOR,
    },
    body: {
      flexShrink: 1,
      overflow: 'hidden',
      borderTopLeftRadius: 3 * StyleMetrics.BORDER_RADIUS,
      borderTopRightRadius: 3 * StyleMetrics.BORDER_RADIUS,
    },
    header: {
      paddingTop: StyleMetrics.ACTION_SHEET_PADDING,
      paddingHorizontal: StyleMetrics.ACTION_SHEET_PADDING,
      paddingBottom: StyleMetrics.GUTTER_SMALL,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: 'rgba(0, 0, 0, 0.2)',
      backgroundColor: tint(colors.background),
    },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
      textAlign: 'center',
    },
    close: {
      position: 'absolute',
      top: StyleMetrics.ACTION_SHEET_PADDING - 5,
      end: StyleMetrics.ACTION_SHEET_PADDING,
    },
    topEdge: { position: 'absolute', width: '100%' },
  });
