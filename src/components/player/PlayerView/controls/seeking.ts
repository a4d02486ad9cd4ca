import type { PlaybackState } from '../playback/createPlayback';
import { hasDvrWindow } from '../playback/timeline';

export const SKIP_SECONDS = 10;

export const canSeek = ({ ad, isLive, progress, status }: PlaybackState) =>
  !ad && status !== 'loading' && (isLive ? hasDvrWindow(progress) : progress.duration > 0);
