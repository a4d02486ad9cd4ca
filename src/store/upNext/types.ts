import type { ContentId } from '@/api/contentModel';

/** The neighbours of a session's video in the list it plays from, as item keys. */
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
