/*
 * Holds the styles of the cast controls in two parts. The layout styles are fixed and created
 * once, while the text styles depend on the realm's theme, so components build them by a call
 * during rendering. The parts are combined in style arrays, where a later entry wins.
 */
import { StyleSheet } from 'react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import type { RealmTheme } from '@/services/realm';

/**
 * The thumb follows the fill in the track's row. Its margins of -7 on both sides cancel its width
 * of 14, so its centre sits exactly where the fill ends and it takes no room from the track, even
 * at 100%.
 */
const THUMB_SIZE = 14;
const TRACK_COLOR = 'rgba(255,255,255,0.25)';

export const styles = StyleSheet.create({
  icon: { padding: 0 },

  info: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    paddingHorizontal: StyleMetrics.GUTTER,
    pointerEvents: 'none',
  },
  infoIcon: { marginEnd: StyleMetrics.GUTTER_X_SMALL },
  infoTitle: { flexShrink: 1 },
  castButton: { width: 24, height: 24, transform: [{ scale: 0.72 }] },
  // The tint hides it, because iOS sends no touches to a view whose opacity is 0.
  invisibleCastButton: { ...StyleSheet.absoluteFill },

  line: { height: 1, backgroundColor: TRACK_COLOR },
  progress: { height: 52 },
  slider: { height: 32, justifyContent: 'center' },
  track: { height: 3, backgroundColor: TRACK_COLOR, pointerEvents: 'none' },
  thumb: {
    alignSelf: 'center',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    marginHorizontal: -THUMB_SIZE / 2,
    borderRadius: THUMB_SIZE / 2,
  },
  times: { justifyContent: 'space-between' },
});

/**
 * Each call creates a new set. The entries small and primary are laid over base and hold only what
 * differs, whereas label is used alone and so brings its own font and colour.
 */
export const buildTextStyles = ({ colors, fonts }: RealmTheme) =>
  StyleSheet.create({
    base: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    small: {
      color: StyleMetrics.TITLE_COLOR,
      opacity: 0.9,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
    primary: { color: colors.primary },
    label: {
      marginStart: StyleMetrics.GUTTER_XX_SMALL,
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
    },
  });
