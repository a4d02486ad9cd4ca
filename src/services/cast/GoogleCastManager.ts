import type { PlayerSource } from '@/services/player';

interface CastManager {
  /** The local player's position in seconds. */
  vodWatchProgress: number | null;
  /** The `currentDate` of the local player's last progress report. */
  liveWatchProgress: number | null;
  /** The start of the current programme's seekable range, in seconds since the epoch. */
  liveSeekableStart: number | null;
  initializeLiveWatchProgress(sources?: Pick<PlayerSource, 'limitedSeekableRange'>[]): void;
  clearWatchProgress(): void;
}

/** Remembers where local playback stands, so that a cast continues from there. */
export const GoogleCastManager: CastManager = {
  vodWatchProgress: null,
  liveWatchProgress: null,
  liveSeekableStart: null,

  initializeLiveWatchProgress(sources) {
    if (!sources?.length) return;
    const start = sources[0]?.limitedSeekableRange?.start;
    GoogleCastManager.liveSeekableStart = start ? start / 1000 : null;
  },

  clearWatchProgress() {
    GoogleCastManager.liveSeekableStart = null;
    GoogleCastManager.liveWatchProgress = null;
    GoogleCastManager.vodWatchProgress = null;
  },
};
