import { Platform } from 'react-native';
import type { OnProgressData } from 'react-native-video';
import type { EngineProgress } from '../types';

/** Both platforms send `currentPlaybackTime`, which the library's types omit. */
export type NativeProgress = OnProgressData & { currentPlaybackTime?: number };

/**
 * Translates the library's progress for one load. It reports neither where a live window starts
 * nor its live edge, so the edge is where playback began, moved on by the clock.
 */
export function createTimeline(isLive: boolean) {
  let origin: { edge: number; at: number; length: number; windowStartDate?: number } | undefined;
  /** Android counts from the start of the sliding window; this is how far that has moved. */
  let windowShift = 0;

  return {
    toNativeTime: (position: number) => Math.max(0, position - windowShift),

    toProgress(native: NativeProgress): EngineProgress {
      const { currentTime, playableDuration, currentPlaybackTime = 0 } = native;
      const length = Math.max(0, native.seekableDuration);
      const isIOS = Platform.OS === 'ios';
      const date = currentPlaybackTime > 0 ? currentPlaybackTime * (isIOS ? 1000 : 1) : null;
      if (!isLive) {
        return {
          position: currentTime,
          duration: length,
          bufferedPosition: Math.max(playableDuration, currentTime),
          seekable: { start: 0, end: length },
          date,
        };
      }

      const windowStartDate = date === null || isIOS ? undefined : date - currentTime * 1000;
      origin ??= { edge: currentTime, at: Date.now(), length, windowStartDate };
      if (windowStartDate && origin.windowStartDate) {
        windowShift = (windowStartDate - origin.windowStartDate) / 1000;
      }
      const position = currentTime + windowShift;
      const clockEdge = origin.edge + (Date.now() - origin.at) / 1000;
      // Without dates the shift is unknown, and the edge keeps its distance from the window's end.
      const androidLimit = windowStartDate
        ? windowShift + length
        : origin.edge + length - origin.length;
      const edge = Math.max(position, isIOS ? clockEdge : Math.min(clockEdge, androidLimit));
      return {
        position,
        duration: 0,
        bufferedPosition: Math.max(playableDuration + windowShift, position),
        seekable: { start: isIOS ? Math.max(0, edge - length) : windowShift, end: edge },
        date,
      };
    },
  };
}
