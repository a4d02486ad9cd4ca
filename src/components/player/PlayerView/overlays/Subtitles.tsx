import { StyleSheet, Text, View } from 'react-native';
import { colors, TOUCH_TARGET } from '../design';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { clamp } from '../playback/timeline';

/** `isRaised` moves the cue above the scrubber. */
export function Subtitles({ isRaised }: { isRaised: boolean }) {
  const { size, safeArea, theme } = usePlayer();
  const cue = usePlaybackState(state =>
    state.ad || state.status !== 'ready' ? '' : state.cueText,
  );
  if (!cue) return null;

  const fontSize = clamp(Math.min(size.height, size.width * 0.5625) * 0.062, 9, 30);
  const margin = size.height * 0.06;
  const bottom = safeArea.bottom + (isRaised ? Math.max(margin, TOUCH_TARGET) + 4 : margin);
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
