import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { BOLD } from '@/config/boldWeight';
import type { RealmTheme } from '@/services/realm';
import { isTablet } from '@/services/utilities';

const PLATE_SIZE = StyleMetrics.FONT_SIZE_TITLE * 3;

export const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: StyleMetrics.GUTTER_X_SMALL,
    paddingHorizontal: StyleMetrics.GUTTER,
    // The primary colour is hard to read on a bright poster.
    backgroundColor: 'rgba(0,0,0,0.6)',
    pointerEvents: 'box-none',
  },
  plate: {
    width: PLATE_SIZE,
    height: PLATE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PLATE_SIZE / 2,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});

export function buildTextStyles({ colors, fonts }: RealmTheme, isFullScreen: boolean) {
  const fontSize = StyleMetrics.FONT_SIZE * (isTablet ? 2 : 1);
  const text = { fontFamily: fonts.primaryName, textAlign: 'center' } as const;
  return StyleSheet.create({
    status: {
      ...text,
      color: colors.primary,
      fontSize: isFullScreen && !isTablet ? fontSize * 1.2 : fontSize,
      fontWeight: BOLD,
    },
    title: { ...text, color: StyleMetrics.WHITE_COLOR, fontSize },
  });
}
