import { cast } from '@/platform/cast';
import type { CastPort } from '@/platform/cast/types';
import type { EngineSource } from '@/platform/videoEngine/types';

export interface WatchProgress {
  /** The local player's position in seconds. */
  vodWatchProgress: number | null;
  /** The `currentDate` of the local player's last progress report, in seconds since the epoch. */
  liveWatchProgress: number | null;
  /** Where the local player starts a live stream, in seconds since the epoch. Null is the live edge. */
  liveSeekableStart: number | null;
}

interface CastManager extends CastPort, WatchProgress {
  disableTextTrack(): Promise<void>;
  initializeLiveWatchProgress(sources?: Pick<EngineSource, 'startDate'>[]): void;
  clearWatchProgress(): void;
}

/** The cast sender, and where local playback stands, so that a cast continues from there. */
export const GoogleCastManager: CastManager = {
  ...cast,
  disableTextTrack: () => cast.setActiveTracks([]),

  vodWatchProgress: null,
  liveWatchProgress: null,
  liveSeekableStart: null,

  initializeLiveWatchProgress(sources) {
    if (!sources?.length) return;
    const start = sources[0]?.startDate;
    GoogleCastManager.liveSeekableStart = start ? start / 1000 : null;
  },

  clearWatchProgress() {
    GoogleCastManager.liveSeekableStart = null;
    GoogleCastManager.liveWatchProgress = null;
    GoogleCastManager.vodWatchProgress = null;
  },
};
