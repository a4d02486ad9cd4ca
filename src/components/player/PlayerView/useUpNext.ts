import { usePlayer } from './PlayerContext';
import type { PlaylistItem, PlayNextRequest } from './types';

/** The videos around the playing one, and the way to request one of them. */
export function useUpNext() {
  const { playlist, playNextSource, playback } = usePlayer();
  const { items = [], headIndex = -1 } = playlist ?? {};
  return {
    previous: items[headIndex - 1],
    next: playNextSource ?? items[headIndex + 1],
    // No `resumePosition`: the list's may be outdated, and would override that of the refreshed item.
    request: ({ id, type }: PlaylistItem, indexPosition: PlayNextRequest['indexPosition']) =>
      playback.switchTo({ id, type, indexPosition }),
  };
}
