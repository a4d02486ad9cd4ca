import type { EngineProgress, EngineSource } from '@/platform/videoEngine/types';
import { isWatched, type PlayerSource } from '@/services/player';
import { isAtLiveEdge } from './timeline';

/** A smaller number is a watch progress in seconds, which means nothing on a live stream. */
const EARLIEST_DATE = Date.UTC(2001, 0);

export type StartPoint = Pick<EngineSource, 'startPosition' | 'startDate'>;

/** A live source's `resumePosition` is a wall-clock time, an on-demand one's is in seconds. */
export function getStartPoint(source: PlayerSource): StartPoint {
  const { resumePosition, limitedSeekableRange: range } = source;
  if (!source.live) {
    const canResume =
      resumePosition && !isWatched(resumePosition, source.config.muxData.videoDuration);
    return canResume ? { startPosition: resumePosition } : {};
  }
  if (resumePosition && resumePosition > EARLIEST_DATE) return { startDate: resumePosition };
  // The current programme is out of date once it has ended.
  return range?.seekToStart && range.end > Date.now() ? { startDate: range.start } : {};
}

/** The `resumePosition` for a return to `progress`. The live edge has none, unless it needs one. */
export function getReturnPosition(source: PlayerSource, progress: EngineProgress) {
  if (!source.live) return progress.position;
  const startsAtEdge = !getStartPoint({ ...source, resumePosition: undefined }).startDate;
  return startsAtEdge && isAtLiveEdge(progress) ? undefined : (progress.date ?? undefined);
}

export const toEngineSource = (source: PlayerSource): EngineSource => ({
  id: source.id,
  uri: source.uri,
  isLive: source.live,
  audioLanguage: source.selectedAudioTrack,
  subtitles: source.subtitles,
  adTagUrl: source.adTagUrl,
  ima: source.ima,
  muxData: source.config.muxData,
  title: source.partialVideoInformation.title,
  imageUri: source.imageUri,
  isAudioOnly: source.isAudioOnly,
  ...getStartPoint(source),
});
