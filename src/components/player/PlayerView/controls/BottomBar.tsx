/*
 * Lays out the row with the time, the scrubber and the buttons for zoom and full screen. A live
 * stream has a badge in place of the elapsed time, and the time behind in place of the time left.
 * The selectors return finished strings or booleans, so a component re-renders when what it shows
 * changes and not with every progress update.
 */
import { StyleSheet, View } from 'react-native';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';
import { IconButton } from '../buttons';
import { colors, TOUCH_TARGET } from '../design';
import { formatTime, formatTimeBehind, formatTimeLeft } from '../formatTime';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import type { PlaybackState } from '../playback/createPlayback';
import { isAtLiveEdge } from '../playback/timeline';
import { FullScreenButton } from './frameButtons';
import { Scrubber, type ScrubberProps } from './Scrubber';
import { canSeek } from './seeking';

/** Whole seconds, so that the elapsed and the remaining time tick together. */
const getSecondsPlayed = ({ status, progress }: PlaybackState) =>
  status === 'ended' ? Math.round(progress.duration) : Math.floor(progress.position);

/**
 * Yields a new string about once per second, however often the position is updated.
 */
const getElapsed = (state: PlaybackState) => formatTime(getSecondsPlayed(state));

/**
 * Subtracts the same whole seconds that the elapsed time shows: a duration of 90.4 at position
 * 30.7 gives 90 - 30 = 60 left beside 30 played. At the end both use the rounded duration, so
 * exactly 0 is left.
 */
const getRemaining = (state: PlaybackState) =>
  state.isLive
    ? formatTimeBehind(state.progress)
    : formatTimeLeft(Math.round(state.progress.duration) - getSecondsPlayed(state));

export function BottomBar(props: ScrubberProps) {
  const { buttons, isCompact, isFullScreen, choices } = usePlayer();
  const isLive = usePlaybackState(state => state.isLive);
  // Without seeking there is neither a scrubber nor a time, and a spacer takes the scrubber's
  // place to keep the buttons at the end of the row. The live badge stays.
  const isSeekable = usePlaybackState(canSeek);
  const { isZoomed } = choices;

  return (
    <View style={[styles.bar, useLeftToRightRow()]}>
      {isLive ? <LiveBadge /> : isSeekable && <Time select={getElapsed} />}
      {isSeekable ? <Scrubber {...props} /> : <View style={styles.spacer} />}
      {/* On an upright phone, the scrubber needs the space more than a film's remaining time. */}
      {isSeekable && (isLive || !isCompact) && <Time select={getRemaining} />}
      {buttons.zoom && isFullScreen && (
        <IconButton
          icon={isZoomed ? 'ZoomCompress' : 'ZoomExpand'}
          label={getLabel(isZoomed ? 'zoomToFit' : 'zoomToFill')}
          onPress={() => choices.change({ isZoomed: !isZoomed })}
        />
      )}
      <FullScreenButton />
    </View>
  );
}

/**
 * Subscribes on its own, so that a tick re-renders this text and not the whole bar. The width
 * grows with the number of characters: five give at least 16 + 37.5 = 53.5, seven give 68.5.
 */
function Time({ select }: { select(state: PlaybackState): string }) {
  const time = usePlaybackState(select);
  // Not every font has tabular digits, and the scrubber must not shift with each second.
  const minWidth = 16 + 7.5 * time.length;
  return <PlayerText style={[styles.time, { minWidth }]}>{time}</PlayerText>;
}

/**
 * At the live edge this is a disabled button that serves as an indicator. Behind the edge it
 * changes its label and colour, and a press returns to the edge.
 */
function LiveBadge() {
  const { playback, translations } = usePlayer();
  const isAtEdge = usePlaybackState(state => isAtLiveEdge(state.progress));
  const label = translations[isAtEdge ? 'player_live_badge_text' : 'player_go_live_badge_text'];

  // Also starts playback, since a stream left paused would fall behind the edge again.
  function goLive() {
    playback.commands.seekToNow();
    playback.commands.play();
  }

  return (
    <Touchable
      accessibilityRole="button"
      aria-label={label}
      disabled={isAtEdge}
      onPress={goLive}
      style={styles.liveButton}
    >
      <View style={[styles.badge, isAtEdge ? styles.atEdge : styles.behind]}>
        <View style={styles.dot} />
        <PlayerText variant="badge">{label}</PlayerText>
      </View>
    </Touchable>
  );
}

/**
 * The bar and the spacer let touches on their empty parts through to what lies below.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'center', height: TOUCH_TARGET, pointerEvents: 'box-none' },
  spacer: { flex: 1, pointerEvents: 'none' },
  time: { fontSize: 13, textAlign: 'center', fontVariant: ['tabular-nums'] },
  liveButton: { height: TOUCH_TARGET, justifyContent: 'center', paddingLeft: 10, paddingRight: 14 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  atEdge: { backgroundColor: StyleMetrics.ERROR_COLOR },
  behind: { backgroundColor: colors.outline },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.text },
});
