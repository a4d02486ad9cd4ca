import { useEffect, useState } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { VideoPlayerHandle, VideoPlayerProps } from './types';

type Inputs = Pick<VideoPlayerProps, 'source' | 'onVideoEnded' | 'onVideoPaused'>;

/** Follows the view's events for the audio-only overlay's button, and passes them on. */
export function usePausedState(
  { source, onVideoEnded, onVideoPaused }: Inputs,
  handle: VideoPlayerHandle,
) {
  const [isPaused, setIsPaused] = useState(false);
  // The view does not report how a video starts.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each video
  useEffect(() => setIsPaused(source?.choices?.isPaused ?? false), [source?.id]);

  const handlePaused = useStableCallback((event: { isPaused: boolean }) => {
    onVideoPaused?.({ isPaused: event.isPaused });
    setIsPaused(event.isPaused);
  });

  // The end is not a pause, but the audio-only button must offer to play again.
  const handleEnded = useStableCallback(() => {
    onVideoEnded?.();
    setIsPaused(true);
  });
  const playAudio = useStableCallback(() => {
    setIsPaused(false);
    handle.play();
  });

  return { isPaused, handlePaused, handleEnded, playAudio };
}
