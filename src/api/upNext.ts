import { http } from '@/services/dependencyManager';
import type { ContentId, ContentItem } from './contentModel';
import { getApiUrl } from './endPoints';
import { getBody } from './responseBody';

/** Names the video and the list it was opened from. */
export interface UpNextRequest {
  /** The video session that asks. */
  sessionId?: string;
  videoId: ContentId;
  playlistId?: ContentId;
  watchlistId?: ContentId;
  watchlistOwnerId?: ContentId;
  /** How many neighbours are asked for. */
  size?: number;
}

/** The neighbours of a video, in playing order. */
export interface UpNextResponse {
  precedingVods: ContentItem[];
  followingVods: ContentItem[];
}

function addressOf({ videoId, playlistId, watchlistId, watchlistOwnerId }: UpNextRequest) {
  if (playlistId) return getApiUrl('v4', '/playlist', playlistId, 'adjacentTo', videoId);
  if (watchlistId && watchlistOwnerId) {
    return getApiUrl('v3', '/user/watchlist', watchlistOwnerId, watchlistId, 'adjacentTo', videoId);
  }
  return getApiUrl('v4', '/vod', videoId, 'adjacent');
}

export async function getUpNext({ size = 5, ...request }: UpNextRequest): Promise<UpNextResponse> {
  const { precedingVods, followingVods } = await getBody(
    http().get<UpNextResponse>(addressOf(request), { queryParams: { size } }),
  );
  return { precedingVods: precedingVods ?? [], followingVods: followingVods ?? [] };
}
