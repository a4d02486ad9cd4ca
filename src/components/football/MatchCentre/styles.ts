/*
 * Holds the layout that the match centre's tabs share, and builds the report's text styles from a
 * theme.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { windowInsets } from '@/platform/window/insets';
import type { RealmTheme } from '@/services/realm';

const { GUTTER, GUTTER_SMALL, PADDING } = StyleMetrics;

/** Narrower than usual, so that six tabs fit on a phone. */
export const HEADER_GAP = GUTTER;

/**
 * The bottom inset is read once, when the module loads, and added to the padding so that the last
 * content clears the screen edge.
 */
export const styles = StyleSheet.create({
  scroll: { marginTop: GUTTER_SMALL },
  tab: { minHeight: 300, paddingBottom: GUTTER + windowInsets.current().bottom },
  frame: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
    minHeight: 270,
  },
  verticalPadding: { paddingVertical: GUTTER },
  inset: { paddingHorizontal: PADDING },
});

/**
 * Separate from the styles above because the title's font depends on the theme. Each call creates
 * a new sheet.
 */
export const buildReportStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    report: { minHeight: 300, gap: GUTTER_SMALL, paddingHorizontal: PADDING },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
  });
