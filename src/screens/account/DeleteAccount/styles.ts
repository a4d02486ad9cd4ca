/*
 * Holds the styles of the deletion dialog and of both its steps: a dark veil fills the screen and
 * centres a panel on top. The panel and the step dots take their colours from the realm, and the
 * text takes its fonts from there. The dialog layers activeDot over dot and dimmed over the
 * button's text, so those two hold just the properties that change.
 */
import { StyleSheet } from 'react-native';
import { mix } from '@/assets/colours';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

const { FONT_SIZE, FONT_SIZE_SMALL, GUTTER, GUTTER_SMALL, LONG_TEXT_COLOR, WHITE_COLOR } =
  StyleMetrics;

/**
 * The body overrides a ScrollView's default flexGrow of 1, so a short text does not stretch the
 * panel; a long one scrolls once the panel reaches 90% of the available height. Line heights
 * follow the font size: a size of 15 would give 1.4 * 15 = 21.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    veil: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: GUTTER,
      backgroundColor: 'rgba(0, 0, 0, 0.8)',
    },
    panel: {
      width: '100%',
      maxWidth: 400,
      maxHeight: '90%',
      padding: GUTTER,
      borderRadius: 2 * StyleMetrics.BORDER_RADIUS,
      // Light enough for the black track of the switches and the dark buttons to stand out.
      backgroundColor: mix(colors.background, WHITE_COLOR, 0.17),
    },
    title: {
      marginBottom: GUTTER,
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
      textAlign: 'center',
    },
    body: { flexGrow: 0 },
    warning: {
      marginBottom: StyleMetrics.GUTTER_X_SMALL,
      color: LONG_TEXT_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE,
      lineHeight: 1.4 * FONT_SIZE,
      textAlign: 'center',
    },
    information: {
      color: LONG_TEXT_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALL,
      lineHeight: 1.4 * FONT_SIZE_SMALL,
    },
    row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: GUTTER_SMALL },
    statement: {
      flex: 1,
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: FONT_SIZE,
    },
    separator: {
      height: StyleSheet.hairlineWidth,
      marginBottom: GUTTER_SMALL,
      backgroundColor: 'rgba(255, 255, 255, 0.2)',
    },
    dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginVertical: GUTTER },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.secondary },
    activeDot: { backgroundColor: colors.primary },
    dimmed: { opacity: 0.4 },
    cancel: { marginHorizontal: 0, marginBottom: 0 },
  });
