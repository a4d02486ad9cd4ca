import type { UpNextEntry, UpNextState } from './types';

export const initialSingleState: UpNextEntry = {
  error: false,
  followingIds: [],
  isFetching: true,
  playlistId: null,
  precedingIds: [],
  sessionId: null,
  videoId: null,
};

export const upNextReducer = (state: UpNextState = {}) => state;
