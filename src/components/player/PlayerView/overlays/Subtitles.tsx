/*
 * Draws the current subtitle cue over the lower part of the picture, sized and placed by the
 * visible video instead of the whole view.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { clamp } from '@/utils/clamp';
import { colors, getBlackBars, getEdgeMargin, TOUCH_TARGET } from '../design';
import { usePlaybackState, usePlayer } from '../PlayerContext';

/** `isRaised` moves the cue above the scrubber. */
export function Subtitles({ isRaised }: { isRaised: boolean }) {
  const { size, safeArea, theme, isCompact, choices } = usePlayer();
  // Ads and any status other than ready give an empty text, which hides the cue.
  const cue = usePlaybackState(state =>
    state.ad || state.status !== 'ready' ? '' : state.cueText,
  );
  if (!cue) return null;

  // Bars above and below shrink the area that counts. A height of 800 with bars of 100 leaves 600:
  // the font would be 37.2 and is limited to 30, and the cue sits 100 + 36 = 136 from the bottom.
  // When raised, it moves only if the controls reach higher than that.
  const blackBar = choices.isZoomed ? 0 : getBlackBars(size).y;
  const videoHeight = size.height - 2 * blackBar;
  const fontSize = clamp(videoHeight * 0.062, 9, 30);
  const barHeight = isRaised ? safeArea.bottom + getEdgeMargin(isCompact) + TOUCH_TARGET : 0;
  const bottom = Math.max(Math.max(safeArea.bottom, blackBar) + videoHeight * 0.06, barHeight);
  // A cue has its own language, so it does not take the app's writing direction.
  return (
    <View style={[styles.area, { bottom }]}>
      <Text
        selectable={false}
        style={[styles.cue, { fontSize, fontFamily: theme.fonts.secondaryFontName }]}
        testID="subtitle"
      >
        {cue}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    left: '8%',
    right: '8%',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  cue: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.text,
    backgroundColor: 'rgba(0,0,0,0.75)',
    textAlign: 'center',
  },
});
