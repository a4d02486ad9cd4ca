/*
 * Builds the styles for the code form and for the success view that replaces it. On a tablet the
 * form puts the picture beside the prompt with wider gaps; on a phone it stacks them. Fonts and
 * the box background come from the realm's theme.
 */
import { StyleSheet } from 'react-native';
import { tint } from '@/assets/colours';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';
import { isTablet } from '@/services/utilities';

const { GUTTER, GUTTER_BIG, GUTTER_BIGGER, GUTTER_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * The later `paddingTop` overrides the top side of `padding`. It adds the heights of the status
 * bar and the top bar to a gutter, so the content starts below both. The success view needs no
 * such offset, because it fills the screen and centres its content.
 */
export const buildStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    // The form stays at the top, where the keyboard does not cover it.
    form: {
      flexDirection: isTablet ? 'row' : 'column',
      alignItems: 'center',
      justifyContent: 'center',
      gap: isTablet ? GUTTER_BIG : GUTTER,
      padding: GUTTER,
      paddingTop:
        getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT + (isTablet ? GUTTER_BIGGER : GUTTER),
    },
    prompt: { alignItems: isTablet ? 'flex-start' : 'center', gap: GUTTER },
    text: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
      textAlign: 'center',
    },
    // Digits run from left to right in every language.
    boxes: { direction: 'ltr', flexDirection: 'row', gap: GUTTER_SMALL },
    box: {
      width: 32,
      height: 50,
      padding: 0,
      borderWidth: 1,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      borderColor: 'rgba(255, 255, 255, 0.4)',
      backgroundColor: tint(colors.background),
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryBoldName,
      fontSize: StyleMetrics.FONT_SIZE_BIGGER,
      textAlign: 'center',
    },
    success: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: GUTTER,
      padding: GUTTER,
    },
  });
