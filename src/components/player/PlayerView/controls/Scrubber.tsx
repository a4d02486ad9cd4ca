import { memo, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { getLabel } from '@/services/translations';
import type { ChapterMark } from '@/store/video/types';
import { colors, TOUCH_TARGET } from '../design';
import { formatTime } from '../formats';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { clamp, getTimeline, isAtLiveEdge, toFraction, toPosition } from '../playback/timeline';
import { ScrubPreview } from './ScrubPreview';
import { SKIP_SECONDS } from './seeking';
import { getSliderProps } from './sliderProps';

const THUMB_SIZE = 14;
const NO_CHAPTERS: readonly ChapterMark[] = [];

export interface ScrubberProps {
  onScrubbingChange(isScrubbing: boolean): void;
  onKeyboardSeek(): void;
}

export function Scrubber({ onScrubbingChange, onKeyboardSeek }: ScrubberProps) {
  const { playback, source, annotations, preferences, theme } = usePlayer();
  const progress = usePlaybackState(state => state.progress);
  const isLive = usePlaybackState(state => state.isLive);
  const [width, setWidth] = useState(0);
  const timeline = getTimeline(progress, source?.limitedSeekableRange);
  const chapters = (preferences.showsAnnotations && annotations) || NO_CHAPTERS;

  const { dragged, handlers } = useDrag(width, onScrubbingChange, fraction =>
    playback.commands.seekToPosition(toPosition(timeline, fraction)),
  );
  // The live edge moves in steps, which would make the thumb jitter there.
  const position = isLive && isAtLiveEdge(progress) ? timeline.end : progress.position;
  const fraction = dragged ?? toFraction(timeline, position);
  const buffered = toFraction(timeline, progress.bufferedPosition);
  const [elapsed, length] = [position - timeline.start, timeline.end - timeline.start];
  const backgroundColor = theme.colors.accentColor;

  function step(direction: 1 | -1) {
    playback.skip(direction * SKIP_SECONDS);
    onKeyboardSeek();
  }

  return (
    <View
      {...handlers}
      {...getSliderProps(step)}
      aria-label={getLabel('playbackPosition')}
      aria-valuemin={0}
      aria-valuemax={Math.floor(length)}
      aria-valuenow={Math.floor(clamp(elapsed, 0, length))}
      aria-valuetext={`${formatTime(elapsed)} / ${formatTime(length)}`}
      style={styles.scrubber}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={styles.content}>
        <View style={[styles.track, dragged !== undefined && styles.activeTrack]}>
          <View style={[styles.fill, styles.buffered, { width: buffered * width }]} />
          <View style={[styles.fill, { width: fraction * width, backgroundColor }]} />
          <ChapterMarks chapters={chapters} {...timeline} />
        </View>
        <View
          style={[
            styles.thumb,
            { backgroundColor },
            {
              transform: [
                { translateX: fraction * width },
                { scale: dragged === undefined ? 1 : 1.4 },
              ],
            },
          ]}
        />
        {dragged !== undefined && (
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

/** Follows a finger along the track, as a fraction of its width. A tap is a drag of no length. */
function useDrag(
  width: number,
  onDraggingChange: (isDragging: boolean) => void,
  onRelease: (fraction: number) => void,
) {
  const [dragged, setDragged] = useState<number>();
  const trackLeft = useRef(0);
  const isDragging = dragged !== undefined;

  useEffect(() => {
    if (!isDragging) return;
    onDraggingChange(true);
    return () => onDraggingChange(false);
  }, [isDragging, onDraggingChange]);

  const getFraction = ({ nativeEvent }: GestureResponderEvent) =>
    clamp((nativeEvent.pageX - trackLeft.current) / width, 0, 1);

  const handlers = {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event: GestureResponderEvent) {
      trackLeft.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
      setDragged(getFraction(event));
      // On Android this keeps a scroll view around the player from taking the touch.
      return true;
    },
    onResponderMove: (event: GestureResponderEvent) => setDragged(getFraction(event)),
    onResponderRelease(event: GestureResponderEvent) {
      onRelease(getFraction(event));
      setDragged(undefined);
    },
    onResponderTerminate: () => setDragged(undefined),
  };
  return { dragged, handlers };
}

interface ChapterMarksProps {
  chapters: readonly ChapterMark[];
  start: number;
  end: number;
}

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
  track: { height: 4, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.outline },
  activeTrack: { height: 6 },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  buffered: { backgroundColor: 'rgba(255,255,255,0.4)' },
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
