import { usePlaybackState, usePlayer } from './PlayerContext';
import type { PlaylistItem, PlayNextRequest } from './types';

/**
 * The videos around the playing one, and the way to request one of them. While a requested one
 * loads, they are those around it, so that each press on "next" moves on by one.
 */
export function useAdjacentVideos() {
  const { playlist, playNextSource, playback } = usePlayer();
  const { items = [], headIndex = -1 } = playlist ?? {};
  const requestedId = usePlaybackState(state => state.requestedId);
  const requestedIndex = items.findIndex(({ id }) => String(id) === requestedId);
  const index = requestedIndex === -1 ? headIndex : requestedIndex;
  return {
    previous: items[index - 1],
    requested: items[requestedIndex],
    next: playNextSource ?? items[index + 1],
    // No `resumePosition`: the list's may be outdated, and would override that of the refreshed item.
    request: ({ id, type }: PlaylistItem, indexPosition: PlayNextRequest['indexPosition']) =>
      playback.switchTo({ id, type, indexPosition }),
  };
}
