/*
 * Holds the styles of the details pane: a fixed sheet for its body, and a builder for the header,
 * whose colours and fonts come from the realm's theme.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { windowInsets } from '@/platform/window/insets';
import type { RealmTheme } from '@/services/realm';

const { GUTTER, PADDING } = StyleMetrics;
/**
 * Read once, when the module loads, so the sheet below keeps this inset for as long as the app
 * runs.
 */
const { bottom: bottomInset } = windowInsets.current();
const BUTTON_SIZE = 44;
/**
 * The header's row reaches this far into the padding at its end, and the title moves up by half of
 * it, 5.
 */
const BUTTON_INSET = 10;

/**
 * The chat and the information add the bottom inset to keep their last content clear of the
 * screen's edge.
 */
export const styles = StyleSheet.create({
  fill: { flex: 1 },
  chat: { flex: 1, paddingTop: GUTTER, paddingBottom: bottomInset },
  videos: { paddingTop: GUTTER, paddingBottom: GUTTER },
  information: { padding: PADDING, paddingBottom: PADDING + bottomInset },
});

/**
 * Each call creates a new sheet, as the theme is known only while rendering.
 */
export const buildHeaderStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    header: { paddingHorizontal: PADDING, paddingBottom: GUTTER },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: BUTTON_SIZE,
      marginEnd: -BUTTON_INSET,
    },
    state: {
      flex: 1,
      color: colors.primary,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    },
    button: {
      width: BUTTON_SIZE,
      height: BUTTON_SIZE,
      alignItems: 'center',
      justifyContent: 'center',
    },
    title: {
      marginTop: -BUTTON_INSET / 2,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
      opacity: 0.6,
    },
  });
