import type { ContentId } from '@/api/contentModel';

/** The item keys of the videos adjacent to a session's video. */
export interface UpNextEntry {
  error: boolean;
  followingIds: string[];
  isFetching: boolean;
  playlistId: ContentId | null;
  precedingIds: string[];
  sessionId: string | null;
  videoId: ContentId | null;
}

/** By video session id. */
export type UpNextState = Record<string, UpNextEntry>;
