import type { ContentItem } from '@/api/contentModel';
import type { Viewer } from '../viewers';

/** The videos before and after one in a list, for the player's up-next list. */
export function getAdjacentVods(
  vods: ContentItem[],
  id: string,
  { personalise }: Viewer,
  size = '5',
) {
  const index = vods.findIndex(vod => String(vod.id) === id);
  const count = Number(size) || 5;
  return {
    precedingVods: vods.slice(Math.max(0, index - count), Math.max(0, index)).map(personalise),
    followingVods: vods.slice(index + 1, index + 1 + count).map(personalise),
  };
}
