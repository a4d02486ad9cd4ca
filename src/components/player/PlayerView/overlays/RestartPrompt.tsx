import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../buttons';
import { TOUCH_TARGET } from '../design';
import { usePlaybackState, usePlayer } from '../PlayerContext';

const OFFER_DURATION = 8000;

/** Offers to start over during the first seconds of a resumed video. */
export function RestartPrompt({ isHidden }: { isHidden: boolean }) {
  const { playback, translations, isCompact } = usePlayer();
  const isOffered = usePlaybackState(
    state => state.resumedAt !== null && state.hasStarted && state.status === 'ready',
  );
  const isPaused = usePlaybackState(state => state.isPaused);

  useEffect(() => {
    if (!isOffered || isPaused) return;
    const timer = setTimeout(playback.dismissRestart, OFFER_DURATION);
    return () => clearTimeout(timer);
  }, [isOffered, isPaused, playback]);

  if (!isOffered || isHidden) return null;

  function restart() {
    playback.commands.seekToPosition(0);
    playback.commands.play();
  }

  function resume() {
    playback.dismissRestart();
    playback.commands.play();
  }

  return (
    <View style={[styles.row, isCompact && styles.compactRow]}>
      <TextButton
        icon="WatchFromBeginning"
        label={translations.player_resume_restart}
        onPress={restart}
      />
      <TextButton label={translations.player_resume_resume} onPress={resume} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    // Below the top bar: further down, it would cover the subtitles.
    marginTop: TOUCH_TARGET,
    marginBottom: 'auto',
    paddingHorizontal: 10,
    pointerEvents: 'box-none',
  },
  // On a small phone, the play button is just below the top bar, so they keep to its sides.
  compactRow: { justifyContent: 'space-between', marginTop: TOUCH_TARGET - 8 },
});
