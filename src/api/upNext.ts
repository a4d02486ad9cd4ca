import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ContentId } from './contentModel';
import { contentItemsSchema } from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

/** Identifies the video and the list it was opened from. */
export interface UpNextRequest {
  /** The requesting video session. */
  sessionId?: string;
  videoId: ContentId;
  playlistId?: ContentId;
  watchlistId?: ContentId;
  watchlistOwnerId?: ContentId;
  /** How many adjacent videos to request. */
  size?: number;
}

/** The videos adjacent to a video, in playback order. */
const upNextSchema = s.object({
  precedingVods: contentItemsSchema,
  followingVods: contentItemsSchema,
});
export type UpNextResponse = s.Infer<typeof upNextSchema>;

function getUpNextUrl({ videoId, playlistId, watchlistId, watchlistOwnerId }: UpNextRequest) {
  if (playlistId) return getApiUrl('v4', '/playlist', playlistId, 'adjacentTo', videoId);
  if (watchlistId && watchlistOwnerId) {
    return getApiUrl('v3', '/user/watchlist', watchlistOwnerId, watchlistId, 'adjacentTo', videoId);
  }
  return getApiUrl('v4', '/vod', videoId, 'adjacent');
}

export const getUpNext = ({ size = 5, ...request }: UpNextRequest) =>
  parseBody(upNextSchema, http().get(getUpNextUrl(request), { queryParams: { size } }), 'up next');
