import type { PlaybackState } from '../playback/createPlayback';
import { hasDvrWindow } from '../playback/timeline';

export const SKIP_SECONDS = 10;
export const CAST_SKIP_SECONDS = 30;

export function canSeek({ ad, hasStarted, isLive, isPaused, progress, status }: PlaybackState) {
  // A stream that has loaded but does not play yet may be waiting for its pre-roll.
  if (ad || status === 'loading' || !(hasStarted || isPaused)) return false;
  return isLive ? hasDvrWindow(progress) : progress.duration > 0;
}
