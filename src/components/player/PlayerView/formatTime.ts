import type { EngineProgress } from '@/platform/videoEngine/types';
import { padTime } from '@/services/utilities';
import { isAtLiveEdge } from './playback/timeline';

/** "1:05" or "1:02:05". Unlike `getDuration`, it has no leading zero and no localised digits. */
export function formatTime(seconds: number) {
  const whole = Math.max(0, Math.floor(seconds));
  const [hours, minutes] = [Math.floor(whole / 3600), Math.floor(whole / 60) % 60];
  return `${hours ? `${hours}:${padTime(minutes)}` : minutes}:${padTime(whole % 60)}`;
}

/** The left-to-right mark keeps the sign in front of the digits in right-to-left text. */
export const formatTimeLeft = (seconds: number) => `\u200E-${formatTime(seconds)}`;

/** How far a live stream is behind; empty at its live edge. */
export const formatTimeBehind = (progress: EngineProgress) =>
  isAtLiveEdge(progress) ? '' : formatTimeLeft(progress.seekable.end - progress.position);
