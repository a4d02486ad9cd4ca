import { StyleSheet } from 'react-native';
import { DEVICE_WIDTH, StyleMetrics } from '@/components/ui/StyleMetrics';
import { BOLD } from '@/config/boldWeight';
import type { RealmTheme } from '@/services/realm';
import { isTablet } from '@/services/utilities';

export const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The width is fixed, so that rotating or minimising the player does not lay the cards out again.
  details: { flex: 1, width: DEVICE_WIDTH, marginHorizontal: 'auto', overflow: 'hidden' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  message: { alignSelf: 'stretch', alignItems: 'center', paddingHorizontal: StyleMetrics.PADDING },
  button: { marginTop: StyleMetrics.GUTTER_SMALL, marginBottom: 0 },
});

const text = { color: StyleMetrics.WHITE_COLOR, textAlign: 'center' } as const;

export const buildMessageStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    title: {
      ...text,
      fontFamily: fonts.primaryName,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_BIG : StyleMetrics.FONT_SIZE_TITLE,
      fontWeight: BOLD,
    },
    description: {
      ...text,
      marginTop: StyleMetrics.GUTTER_X_SMALL,
      fontFamily: fonts.secondaryName,
      fontSize: isTablet ? StyleMetrics.FONT_SIZE_BIGGER : StyleMetrics.FONT_SIZE,
    },
    notice: { ...text, fontFamily: fonts.secondaryBoldName, fontSize: StyleMetrics.FONT_SIZE },
  });
