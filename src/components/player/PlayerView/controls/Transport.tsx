/*
 * Renders the centre row: previous, skip back, the main button, skip forward and next. Selectors
 * derive the main action and the availability of seeking from the playback state, and neighbouring
 * videos come from `useAdjacentVideos`. Presses lead to play or pause commands, `playback.skip` or
 * a request for another video. While there is no main action, the entire row is gone.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { getLabel } from '@/services/translations';
import { IconButton } from '../buttons';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import type { PlaybackState } from '../playback/createPlayback';
import { isAtLiveEdge } from '../playback/timeline';
import { useAdjacentVideos } from '../useAdjacentVideos';
import { canSeek, SKIP_SECONDS } from './seeking';

/**
 * Keyed by the results of `getMainAction`; a new action there needs an entry here.
 */
const MAIN_BUTTONS = {
  play: { icon: 'Play', label: 'play' },
  pause: { icon: 'Pause', label: 'pause' },
  replay: { icon: 'Replay', label: 'replayIcon' },
} as const;

/**
 * The order matters. A paused video that is still loading offers 'play', whereas one that loads
 * without being paused offers nothing. During an ad, the statuses 'ended' and 'loading' are
 * ignored, so the button remains a plain play or pause.
 */
function getMainAction({ ad, status, isPaused }: PlaybackState) {
  if (status === 'ended' && !ad) return 'replay';
  if (isPaused) return 'play';
  return status === 'loading' && !ad ? undefined : 'pause';
}

/** The buttons in the middle of the video. */
export function Transport({ ref }: { ref: Ref<View> }) {
  const { playback, isCompact } = usePlayer();
  const { previous, next, request } = useAdjacentVideos();
  const row = useLeftToRightRow();
  const action = usePlaybackState(getMainAction);
  const isSeekable = usePlaybackState(canSeek);
  const isAd = usePlaybackState(state => state.ad !== null);
  // Disables skipping forward only, as going back still makes sense at the end or at the live
  // edge.
  const isAtEnd = usePlaybackState(
    state => state.status === 'ended' || (state.isLive && isAtLiveEdge(state.progress)),
  );
  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (!action) return null;

  // 'replay' has no command of its own: every action but 'pause' calls `play`.
  const { play, pause } = playback.commands;
  // One neighbour is enough to show both buttons. The missing one is disabled rather than removed,
  // which keeps the main button in the centre.
  const hasNeighbours = !isAd && Boolean(previous ?? next);
  const iconSize = isCompact ? 24 : 30;
  return (
    <View ref={ref} style={[styles.row, row, { gap: isCompact ? 14 : 40 }]}>
      {hasNeighbours && (
        <IconButton
          icon="SkipBackwardPanel"
          iconSize={iconSize}
          label={getLabel('previousIcon')}
          disabled={!previous}
          onPress={() => previous && request(previous, 'previous')}
        />
      )}
      {isSeekable && <SkipButton seconds={-SKIP_SECONDS} />}
      <IconButton
        icon={MAIN_BUTTONS[action].icon}
        iconSize={isCompact ? 40 : 56}
        label={getLabel(MAIN_BUTTONS[action].label)}
        style={styles.main}
        onPress={action === 'pause' ? pause : play}
      />
      {isSeekable && <SkipButton seconds={SKIP_SECONDS} disabled={isAtEnd} />}
      {hasNeighbours && (
        <IconButton
          icon="SkipForward"
          iconSize={iconSize}
          label={getLabel('nextIcon')}
          disabled={!next}
          onPress={() => next && request(next, 'next')}
        />
      )}
    </View>
  );
}

/**
 * The sign of `seconds` selects the direction and the icon, while the label and the number always
 * use the positive constant.
 */
function SkipButton({ seconds, disabled }: { seconds: number; disabled?: boolean }) {
  const { playback, isCompact } = usePlayer();
  // The number inside the arrow scales with the icon, at about 10.9 for 34 and 14.1 for 44. Font
  // scaling is off because larger text would outgrow the arrow.
  const iconSize = isCompact ? 34 : 44;
  const isBack = seconds < 0;
  return (
    <IconButton
      icon={isBack ? 'TurnBack' : 'TurnForward'}
      iconSize={iconSize}
      label={getLabel(isBack ? 'skipBackSeconds' : 'skipForwardSeconds', { seconds: SKIP_SECONDS })}
      disabled={disabled}
      onPress={() => playback.skip(seconds)}
    >
      <View style={[styles.seconds, disabled && styles.disabled]}>
        <PlayerText allowFontScaling={false} style={{ fontSize: iconSize * 0.32 }}>
          {SKIP_SECONDS}
        </PlayerText>
      </View>
    </IconButton>
  );
}

/**
 * The row covers the whole video, so it passes on touches that miss its buttons.
 */
const styles = StyleSheet.create({
  row: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  main: { borderRadius: 40, backgroundColor: 'rgba(0,0,0,0.35)' },
  seconds: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 2,
  },
  disabled: { opacity: 0.28 },
});
