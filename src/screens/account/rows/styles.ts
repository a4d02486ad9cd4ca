/*
 * Builds the styles shared by the rows, groups and pages from the realm's colours and fonts and
 * the fixed metrics. Components call `buildStyles` with the current theme while rendering, so a
 * changed theme reaches them on their next render. The page's top padding is also worked out in
 * each call, from the status bar's height at that moment. Margins and borders use start instead of
 * left, so they follow the reading direction.
 */
import { StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

const { BORDER_RADIUS, GREY_COLOR, GUTTER, GUTTER_SMALL, WHITE_COLOR } = StyleMetrics;
/**
 * Shared by the row's side padding and the separator's start margin, which makes the line begin
 * level with the title.
 */
const ROW_PADDING = 16;
const LINE_COLOR = 'rgba(255, 255, 255, 0.2)';

/**
 * Each call returns new objects, so a style from one render is not identical to that of the next,
 * even with the same theme.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    page: {
      width: '100%',
      maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
      alignSelf: 'center',
      gap: GUTTER,
      padding: GUTTER,
      paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT + GUTTER_SMALL,
    },
    group: { borderRadius: 2 * BORDER_RADIUS, backgroundColor: tint(colors.background) },
    separator: {
      height: StyleSheet.hairlineWidth,
      marginStart: ROW_PADDING,
      backgroundColor: LINE_COLOR,
    },
    row: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: GUTTER_SMALL,
      paddingVertical: StyleMetrics.GUTTER_X_SMALL,
      paddingHorizontal: ROW_PADDING,
    },
    title: {
      flexShrink: 1,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
    },
    value: {
      flex: 1,
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    longValue: { fontSize: StyleMetrics.FONT_SIZE_SMALLEST },
    // The arrow is 8 by 13 points inside a 24-point icon, whose empty sides must not take up space.
    arrow: { marginHorizontal: -8 },
    segments: {
      flexDirection: 'row',
      overflow: 'hidden',
      borderWidth: 1,
      borderRadius: BORDER_RADIUS,
      borderColor: LINE_COLOR,
    },
    segment: {
      minWidth: 44,
      minHeight: 38,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: GUTTER_SMALL,
      outlineOffset: -2,
    },
    laterSegment: { borderStartWidth: 1, borderColor: LINE_COLOR },
    selectedSegment: { backgroundColor: colors.primary },
    segmentText: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    choice: { flexShrink: 1, alignItems: 'flex-start', gap: 2, paddingVertical: 4 },
    description: {
      color: GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  });
