/*
 * Renders the seek bar and turns drags and accessibility steps into playback commands. Positions
 * are converted to fractions of the current timeline for drawing, and a dragged fraction is
 * converted back to a position for seeking and for the preview. While a drag lasts, its fraction
 * replaces the playback position, and the parent is told through `onScrubbingChange`.
 * Accessibility steps go through `playback.skip` instead, ten seconds each.
 */
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSliderProps, useSliderDrag } from '@/components/ui/slider';
import { getLabel } from '@/services/translations';
import type { ChapterMark } from '@/store/video/types';
import { clamp } from '@/utils/clamp';
import { TOUCH_TARGET } from '../design';
import { formatTime, formatTimeBehind } from '../formatTime';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { getTimeline, isAtLiveEdge, toFraction, toPosition } from '../playback/timeline';
import { ScrubPreview } from './ScrubPreview';
import { SKIP_SECONDS } from './seeking';

/**
 * The thumb's style shifts it left by half of this, so that its centre, not its edge, lies at
 * `fraction * width`.
 */
const THUMB_SIZE = 14;
/**
 * One shared array, because a new one on each render would defeat the `memo` around
 * `ChapterMarks`.
 */
const NO_CHAPTERS: readonly ChapterMark[] = [];

export interface ScrubberProps {
  /**
   * Gets true when a drag starts and false when it ends or the scrubber unmounts. Pass a stable
   * function: a new one during a drag causes an extra false and true.
   */
  onScrubbingChange(isScrubbing: boolean): void;
}

export function Scrubber({ onScrubbingChange }: ScrubberProps) {
  const { playback, source, annotations, choices, theme, translations } = usePlayer();
  const progress = usePlaybackState(state => state.progress);
  const isLive = usePlaybackState(state => state.isLive);
  // Computed anew from each progress update, since the seekable range of a live stream moves.
  // Every fraction below refers to this one range.
  const timeline = getTimeline(progress, source?.limitedSeekableRange);
  const chapters = (choices.showsAnnotations && annotations) || NO_CHAPTERS;

  const { dragged, width, handlers } = useSliderDrag(fraction =>
    playback.commands.seekToPosition(toPosition(timeline, fraction)),
  );
  // Compared with undefined, because 0 is a valid fraction: the thumb at the very start of the
  // track.
  const isDragging = dragged !== undefined;
  useEffect(() => {
    // The cleanup reports the end, so a scrubber that disappears in the middle of a drag does not
    // leave its parent in the scrubbing state.
    if (!isDragging) return;
    onScrubbingChange(true);
    return () => onScrubbingChange(false);
  }, [isDragging, onScrubbingChange]);

  // The live edge moves in steps, which would make the thumb jitter there.
  const position = isLive && isAtLiveEdge(progress) ? timeline.end : progress.position;
  // The finger wins over playback, so progress updates during a drag do not pull the thumb away.
  const fraction = dragged ?? toFraction(timeline, position);
  const buffered = toFraction(timeline, progress.bufferedPosition);
  // Both are relative to the start of the timeline, which need not be 0. A range from 100 to 400
  // with the position at 160 gives 60 and 300, read out as "1:00 / 5:00".
  const [elapsed, length] = [position - timeline.start, timeline.end - timeline.start];
  const backgroundColor = theme.colors.accentColor;

  return (
    <View
      {...handlers}
      {...getSliderProps(steps => playback.skip(steps * SKIP_SECONDS))}
      aria-label={getLabel('playbackPosition')}
      aria-valuemin={0}
      aria-valuemax={Math.floor(length)}
      aria-valuenow={Math.floor(clamp(elapsed, 0, length))}
      aria-valuetext={
        isLive
          ? formatTimeBehind(progress) || translations.player_live_badge_text
          : `${formatTime(elapsed)} / ${formatTime(length)}`
      }
      style={styles.scrubber}
    >
      <View style={styles.content}>
        <View style={[styles.track, isDragging && styles.activeTrack]}>
          <View style={[styles.fill, styles.buffered, { width: buffered * width }]} />
          <View style={[styles.fill, { width: fraction * width, backgroundColor }]} />
          <ChapterMarks chapters={chapters} {...timeline} />
        </View>
        <View
          style={[
            styles.thumb,
            { backgroundColor },
            {
              transform: [{ translateX: fraction * width }, { scale: isDragging ? 1.4 : 1 }],
            },
          ]}
        />
        {isDragging && (
          <ScrubPreview
            position={toPosition(timeline, dragged)}
            chapters={chapters}
            x={dragged * width}
            trackWidth={width}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The timeline is passed as two numbers rather than an object, so that `memo` compares their
 * values and skips progress updates that leave the range unchanged.
 */
interface ChapterMarksProps {
  chapters: readonly ChapterMark[];
  start: number;
  end: number;
}

/**
 * Marks exactly at either end are left out, as they would separate nothing. The offset is a
 * percentage, so it needs no measured width: a fraction of 0.25 becomes "25%".
 */
const ChapterMarks = memo(function ChapterMarks({ chapters, ...timeline }: ChapterMarksProps) {
  return chapters
    .filter(({ position }) => position > timeline.start && position < timeline.end)
    .map(({ position, name }) => (
      <View
        key={`${position} ${name}`}
        style={[styles.mark, { left: `${100 * toFraction(timeline, position)}%` }]}
        testID="chapterMark"
      />
    ));
});

const styles = StyleSheet.create({
  scrubber: { flex: 1, height: TOUCH_TARGET, marginHorizontal: 4, cursor: 'pointer' },
  // Touches must hit the scrubber itself, because `locationX` is relative to their target.
  content: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  track: {
    height: 4,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.16)',
  },
  activeTrack: { height: 6 },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  // Dimmer than any accent colour, which marks the played part.
  buffered: { backgroundColor: 'rgba(255,255,255,0.16)' },
  mark: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: 'rgba(0,0,0,0.85)' },
  thumb: {
    position: 'absolute',
    left: -THUMB_SIZE / 2,
    top: (TOUCH_TARGET - THUMB_SIZE) / 2,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
  },
});
