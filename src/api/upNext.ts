import { http } from '@/services/dependencyManager';
import { bodyOf } from './bodyOf';
import type { ContentId, ContentItem } from './contentModel';
import { addressIn } from './endPoints';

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
export interface UpNextAnswer {
  precedingVods: ContentItem[];
  followingVods: ContentItem[];
}

function addressOf({ videoId, playlistId, watchlistId, watchlistOwnerId }: UpNextRequest) {
  if (playlistId) return addressIn('v4', '/playlist', playlistId, 'adjacentTo', videoId);
  if (watchlistId && watchlistOwnerId) {
    return addressIn('v3', '/user/watchlist', watchlistOwnerId, watchlistId, 'adjacentTo', videoId);
  }
  return addressIn('v4', '/vod', videoId, 'adjacent');
}

export async function getUpNext({ size = 5, ...request }: UpNextRequest): Promise<UpNextAnswer> {
  const { precedingVods, followingVods } = await bodyOf(
    http().get<UpNextAnswer>(addressOf(request), { queryParams: { size } }),
  );
  return { precedingVods: precedingVods ?? [], followingVods: followingVods ?? [] };
}
