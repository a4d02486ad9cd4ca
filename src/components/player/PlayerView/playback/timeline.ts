import type { EngineProgress } from '@/platform/videoEngine/types';
import type { PlayerSource } from '@/services/player';
import type { ChapterMark } from '@/store/video/types';
import { clamp } from '@/utils/clamp';

/** Up to this many seconds behind the edge still count as live: the edge moves in segments. */
const LIVE_EDGE_TOLERANCE = 8;
/** A shorter live window is only the stream's buffer, not a recording to move around in. */
const MIN_DVR_WINDOW = 30;

/** The part of the stream that the user may seek in, in seconds on the stream's timeline. */
export interface Timeline {
  start: number;
  end: number;
}

export const dateToPosition = ({ position, date }: EngineProgress, target: number) =>
  date === null ? undefined : position + (target - date) / 1000;

export const positionToDate = ({ position, date }: EngineProgress, target: number) =>
  date === null ? undefined : date + (target - position) * 1000;

export function getTimeline(
  progress: EngineProgress,
  limit: PlayerSource['limitedSeekableRange'],
): Timeline {
  const { seekable, position } = progress;
  if (!limit) return seekable;
  const start = dateToPosition(progress, limit.start) ?? seekable.start;
  const end = dateToPosition(progress, limit.end) ?? seekable.end;
  // A programme that has not begun yet limits nothing.
  if (start >= seekable.end) return seekable;
  // Playback runs on into the next programme, or is still in the one before, and the timeline
  // includes it.
  return {
    start: position < start - 1 ? seekable.start : Math.max(start, seekable.start),
    end: position > end ? seekable.end : Math.min(end, seekable.end),
  };
}

export const isAtLiveEdge = ({ position, seekable }: EngineProgress) =>
  seekable.end - position <= LIVE_EDGE_TOLERANCE;

export const hasDvrWindow = ({ seekable }: EngineProgress) =>
  seekable.end - seekable.start >= MIN_DVR_WINDOW;

/** A position as a fraction of the timeline, from 0 to 1. */
export const toFraction = ({ start, end }: Timeline, position: number) =>
  end > start ? clamp((position - start) / (end - start), 0, 1) : 0;

export const toPosition = ({ start, end }: Timeline, fraction: number) =>
  start + fraction * (end - start);

export const getChapterAt = (chapters: readonly ChapterMark[], position: number) =>
  chapters.findLast(chapter => chapter.position <= position);

/** Returns NaN for a string that is not a date. */
export function parseTimestamp(timestamp: string) {
  const hasZone = /(Z|[+-]\d\d:?\d\d)$/i.test(timestamp);
  return Date.parse(timestamp.replace(' ', 'T') + (hasZone ? '' : 'Z'));
}
