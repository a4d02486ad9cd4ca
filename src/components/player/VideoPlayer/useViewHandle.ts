import { useRef, useState } from 'react';
import type { VelkVideoHandle } from '../VelkVideo';
import type { VideoPlayerHandle } from './types';

/** `handle` keeps its identity, and commands the view that `view` is attached to. */
export function useViewHandle() {
  const view = useRef<VelkVideoHandle>(null);
  const [handle] = useState<VideoPlayerHandle>({
    isPlaying: () => view.current?.isPlaying() ?? false,
    play: () => view.current?.play(),
    pause: () => view.current?.pause(),
    seekTo: (target = 'now') => view.current?.seekTo(target),
    replaceAdTagParameters: config => view.current?.replaceAdTagParameters(config),
  });
  return { view, handle };
}
