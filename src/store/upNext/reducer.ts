/*
 * Keeps, per video session, the keys of the videos before and after the current one, with the
 * state of their loading. A request records the video and moves the stored lists around it, a
 * success replaces both lists, and a failure leaves them as they are. The selectors look the items
 * up by these keys in the content state.
 */
import { type ContentId, getContentKey, getVodKey } from '@/api/contentModel';
import { type UpNextAction, UpNextActionTypes } from './actions';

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

export const initialSingleState: UpNextEntry = {
  error: false,
  followingIds: [],
  isFetching: true,
  playlistId: null,
  precedingIds: [],
  sessionId: null,
  videoId: null,
};

function changeEntry(state: UpNextState, sessionId: string | undefined, to: Partial<UpNextEntry>) {
  // With no session id there is nothing to file the change under, so the same state object is
  // returned.
  if (!sessionId) return state;
  return { ...state, [sessionId]: { ...initialSingleState, ...state[sessionId], ...to } };
}

/** Play-next moves on within the list, which must hold even if the new one fails to load. */
function moveWithinList(entry: UpNextEntry | undefined, videoId: ContentId): Partial<UpNextEntry> {
  if (!entry || entry.videoId === null) return {};
  const keys = [...entry.precedingIds, getVodKey(entry.videoId), ...entry.followingIds];
  // With 1 before 2 and 3, 4 after it, a move to 3 finds index 2 in [1, 2, 3, 4]: 1 and 2 now
  // precede it and 4 follows. A video outside the list changes neither list.
  const index = keys.indexOf(getVodKey(videoId));
  if (index === -1) return {};
  return { precedingIds: keys.slice(0, index), followingIds: keys.slice(index + 1) };
}

export function upNextReducer(state: UpNextState = {}, action: UpNextAction): UpNextState {
  switch (action.type) {
    case UpNextActionTypes.FETCH_REQUEST: {
      const { sessionId, playlistId = null, videoId } = action.payload;
      // The old entry must be read before its videoId is overwritten, since the full order is
      // rebuilt around that id.
      const lists = moveWithinList(state[sessionId ?? ''], videoId);
      return changeEntry(state, sessionId, { ...lists, playlistId, videoId, isFetching: true });
    }
    case UpNextActionTypes.FETCH_SUCCESS: {
      const { sessionId, precedingVods, followingVods } = action.payload;
      return changeEntry(state, sessionId, {
        precedingIds: precedingVods.map(getContentKey),
        followingIds: followingVods.map(getContentKey),
        isFetching: false,
      });
    }
    case UpNextActionTypes.FETCH_FAILURE:
      return changeEntry(state, action.payload.sessionId, { isFetching: false, error: true });
    case UpNextActionTypes.EMPTY:
      return {};
    default:
      return state;
  }
}
