/*
 * Builds the look of the promo card from the realm's fonts and the shared metrics. The card has a
 * dark background, while the text and button areas paint themselves white on top of it. Heights
 * are limited at two levels, the whole card and the description, so that a long text scrolls
 * within its own area.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { BOLD } from '@/config/boldWeight';
import type { RealmTheme } from '@/services/realm';
import { isTablet } from '@/services/utilities';

/**
 * This is a function because the font comes from the theme, which is known only at render time.
 * Sizes depend on the device: with a DEVICE_HEIGHT of 800, the description may take 800 / 4 = 200
 * on a phone and 800 / 5 = 160 on a tablet.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    card: {
      width: isTablet ? '50%' : '90%',
      maxHeight: '90%',
      overflow: 'hidden',
      borderRadius: StyleMetrics.PADDING / 2,
      // A white card would show as a fringe around the image's corners.
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
    },
    // In a low window the image is cropped, so that the buttons stay on screen.
    imageFrame: { flexShrink: 1, justifyContent: 'center', overflow: 'hidden' },
    image: { width: '100%', aspectRatio: 1.5 },
    texts: {
      gap: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.PADDING,
      backgroundColor: StyleMetrics.WHITE_COLOR,
    },
    title: {
      color: StyleMetrics.BLACK_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: 1.2 * StyleMetrics.FONT_SIZE_TITLE,
      fontWeight: BOLD,
    },
    descriptionArea: { maxHeight: StyleMetrics.DEVICE_HEIGHT / (isTablet ? 5 : 4) },
    description: {
      color: StyleMetrics.BLACK_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
    },
    buttons: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      backgroundColor: StyleMetrics.WHITE_COLOR,
    },
    button: { marginHorizontal: 0, marginBottom: 0, borderRadius: 0 },
    dismiss: {
      backgroundColor: StyleMetrics.DISABLED_BUTTON_COLOR,
      borderColor: StyleMetrics.DISABLED_BUTTON_COLOR,
    },
    dismissText: { color: StyleMetrics.DARK_GREY_COLOR },
  });
