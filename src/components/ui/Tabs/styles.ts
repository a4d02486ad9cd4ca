/*
 * Holds the fixed layout of the tab row and builds the themed header styles that callers can pass
 * to the tabs.
 */
import { StyleSheet } from 'react-native';
import type { RealmTheme } from '@/services/realm';
import { StyleMetrics } from '../StyleMetrics';

/**
 * The vertical value also sets the row's padding and the negative margin that cancels it, so top
 * and bottom should stay equal.
 */
export const HIT_SLOP = { top: 5, bottom: 5, left: 15, right: 15 };

export const layout = StyleSheet.create({
  // The padding keeps the scroll view from clipping the hit slop.
  headers: { flexGrow: 0, marginVertical: -HIT_SLOP.top },
  headerRow: { paddingVertical: HIT_SLOP.top },
  content: { flex: 1 },
});

export type TabStyles = ReturnType<typeof buildTabStyle>;

/**
 * Inactive headers have a transparent border of the same width, so selecting one does not shift
 * the row. The first header's zero margin overrides the gap only if it comes later in the style
 * array.
 */
export const buildTabStyle = (
  { colors, fonts }: RealmTheme,
  headerGap: number = StyleMetrics.GUTTER_BIG,
) =>
  StyleSheet.create({
    headerContainer: { flexDirection: 'row', paddingHorizontal: StyleMetrics.PADDING },
    headerItemContainer: {
      marginStart: headerGap,
      borderBottomWidth: 2,
      borderBottomColor: 'transparent',
    },
    headerItemContainerFirst: { marginStart: 0 },
    headerItemContainerActive: { borderBottomColor: colors.primary },
    headerItem: {
      paddingBottom: StyleMetrics.GUTTER_XX_SMALL,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      opacity: 0.6,
    },
    headerItemActive: { opacity: 1 },
  });
