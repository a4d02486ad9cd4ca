import { http } from '../services/dependencyManager';
import { replaceApiVersion } from '../services/http';
import type { ContentId, ContentItem } from './contentModel';
import { path } from './endPoints';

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
  const address = (version: string, ...parts: [string, ...ContentId[]]) =>
    replaceApiVersion(http().baseUrl, version) + path(...parts);
  if (playlistId) return address('v4', '/playlist', playlistId, 'adjacentTo', videoId);
  if (watchlistId && watchlistOwnerId) {
    return address('v3', '/user/watchlist', watchlistOwnerId, watchlistId, 'adjacentTo', videoId);
  }
  return address('v4', '/vod', videoId, 'adjacent');
}

export async function getUpNext({ size = 5, ...request }: UpNextRequest): Promise<UpNextAnswer> {
  const { parsedData } = await http().get<UpNextAnswer>(addressOf(request), {
    queryParams: { size },
  });
  const { precedingVods, followingVods } = parsedData;
  return { precedingVods: precedingVods ?? [], followingVods: followingVods ?? [] };
}
