import type { ContentItem } from '@/api/contentModel';
import type { Viewer } from '../audience';

/** The videos before and after one in a list, as a player's "up next" wants them. */
export function neighboursOf(vods: ContentItem[], id: string, { see }: Viewer, size = '5') {
  const index = vods.findIndex(vod => String(vod.id) === id);
  const count = Number(size) || 5;
  return {
    precedingVods: vods.slice(Math.max(0, index - count), Math.max(0, index)).map(see),
    followingVods: vods.slice(index + 1, index + 1 + count).map(see),
  };
}
