/*
 * Styles for the centred error message and for the new-tab link below a page, both in the realm's
 * secondary font.
 */
import { StyleSheet } from 'react-native';
import { BOLD } from '@/config/boldWeight';
import type { RealmTheme } from '@/services/realm';
import { StyleMetrics } from '../StyleMetrics';

/**
 * `error` centres its text in the space its parent gives it, so it needs a parent with a height of
 * its own.
 */
export const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    error: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    errorText: {
      color: StyleMetrics.TEXT_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      fontWeight: BOLD,
      textAlign: 'center',
    },
    openInNewTab: {
      padding: StyleMetrics.GUTTER_SMALL,
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      lineHeight: StyleMetrics.FONT_SIZE * 1.25,
      textAlign: 'center',
    },
  });
