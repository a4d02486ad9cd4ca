/*
 * Defines the actions through which the app reads and changes watchlists. An operation starts with
 * a request action, which the sagas answer with the matching success action or with the one error
 * action that all operations share. Request payloads carry what the backend call needs, and
 * success payloads carry what the reducer stores. Some requests also take a callback, which the
 * saga calls and the reducer ignores.
 */
import type { ContentId, ContentItem, PagingInfo } from '@/api/contentModel';
import type {
  DetailedWatchlist,
  WatchlistCollection,
  WatchlistOwnership,
  WatchlistSummary,
} from '@/api/watchlist';
import { type ActionOf, createAction } from '@/store/createAction';
import type { StoredWatchlist, WatchlistError } from './types';

/**
 * `as const` keeps each string as a literal type, which lets a `switch` on `type` narrow the
 * payload.
 */
export const WatchlistActionTypes = {
  FETCH_REQUEST: '[Watchlist] FETCH_REQUEST',
  FETCH_SUCCESS: '[Watchlist] FETCH_SUCCESS',
  FETCH_NEXT_REQUEST: '[Watchlist] FETCH_NEXT_REQUEST',
  FETCH_NEXT_SUCCESS: '[Watchlist] FETCH_NEXT_SUCCESS',
  FETCH_BY_ID_REQUEST: '[Watchlist] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[Watchlist] FETCH_BY_ID_SUCCESS',
  CREATE_REQUEST: '[Watchlist] CREATE_REQUEST',
  CREATE_SUCCESS: '[Watchlist] CREATE_SUCCESS',
  DELETE_REQUEST: '[Watchlist] DELETE_REQUEST',
  DELETE_SUCCESS: '[Watchlist] DELETE_SUCCESS',
  RENAME_REQUEST: '[Watchlist] RENAME_REQUEST',
  RENAME_SUCCESS: '[Watchlist] RENAME_SUCCESS',
  REORDER_REQUEST: '[Watchlist] REORDER_REQUEST',
  REORDER_SUCCESS: '[Watchlist] REORDER_SUCCESS',
  REMOVE_VOD_REQUEST: '[Watchlist] REMOVE_VOD_REQUEST',
  REMOVE_VOD_SUCCESS: '[Watchlist] REMOVE_VOD_SUCCESS',
  FETCH_NEXT_VODS_REQUEST: '[Watchlist] FETCH_NEXT_VODS_REQUEST',
  FETCH_NEXT_VODS_SUCCESS: '[Watchlist] FETCH_NEXT_VODS_SUCCESS',
  SAVE_REQUEST: '[Watchlist] SAVE_REQUEST',
  SAVE_SUCCESS: '[Watchlist] SAVE_SUCCESS',
  ADD_VOD_REQUEST: '[Watchlist] ADD_VOD_REQUEST',
  ADD_VOD_SUCCESS: '[Watchlist] ADD_VOD_SUCCESS',
  ERROR: '[Watchlist] ERROR',
} as const;

/**
 * Marks where the previous page ended; it is handed back to the backend to get the next one.
 */
type Cursor = PagingInfo['lastSeen'];

interface WatchlistRef {
  watchlistExternalId: number;
}

interface Refresh {
  /** For a list that is open: the pages after an unchanged first one stay, and so the user's place. */
  keepsPages?: boolean;
}

/** `callback` runs after the change has succeeded. */
interface VodChange extends WatchlistRef {
  /**
   * The sagas turn this into an item key with `getVodKey` before they compare it with stored
   * content.
   */
  contentId: ContentId;
  callback?: () => unknown;
}

/**
 * Owner and ownership are passed to the backend call along with the id; the reducer needs just the
 * id to drop the watchlist.
 */
interface Deletion extends WatchlistRef {
  ownerExid: ContentId;
  ownership: WatchlistOwnership;
  watchlistExists?: boolean;
  callback?: () => unknown;
}

interface Reordering extends WatchlistRef {
  /**
   * The items in their new order, as whole items and not keys, because the reducer also takes the
   * cover's thumbnails from them.
   */
  newContent: ContentItem[];
  lastSeen: Cursor;
  /** False when the backend already has this order. */
  callReorderApi?: boolean;
}

export const WatchlistActions = {
  fetchRequest: () => createAction(WatchlistActionTypes.FETCH_REQUEST),
  fetchSuccess: (collection: WatchlistCollection) =>
    createAction(WatchlistActionTypes.FETCH_SUCCESS, collection),
  fetchNextRequest: (request: { lastSeen: Cursor }) =>
    createAction(WatchlistActionTypes.FETCH_NEXT_REQUEST, request),
  fetchNextSuccess: (collection: WatchlistCollection) =>
    createAction(WatchlistActionTypes.FETCH_NEXT_SUCCESS, collection),

  fetchByIdRequest: (request: WatchlistRef & Refresh) =>
    createAction(WatchlistActionTypes.FETCH_BY_ID_REQUEST, request),
  // `keepsPages` is copied from the request, since the response doesn't have it and the reducer
  // needs it to decide about the stored pages.
  fetchByIdSuccess: (watchlist: DetailedWatchlist & Refresh) =>
    createAction(WatchlistActionTypes.FETCH_BY_ID_SUCCESS, watchlist),
  fetchNextVodsRequest: (request: WatchlistRef & { lastSeen: Cursor; rpp?: number }) =>
    createAction(WatchlistActionTypes.FETCH_NEXT_VODS_REQUEST, request),
  // The payload's content is the new page alone; the reducer joins it to the stored keys.
  fetchNextVodsSuccess: (watchlist: DetailedWatchlist) =>
    createAction(WatchlistActionTypes.FETCH_NEXT_VODS_SUCCESS, watchlist),

  // The callback gets the new watchlist's id, which the caller can't know before the backend has
  // answered.
  createRequest: (request: { name: string; callback?: (watchlistExternalId: number) => unknown }) =>
    createAction(WatchlistActionTypes.CREATE_REQUEST, request),
  createSuccess: (created: WatchlistRef) =>
    createAction(WatchlistActionTypes.CREATE_SUCCESS, created),
  deleteRequest: (request: Deletion) => createAction(WatchlistActionTypes.DELETE_REQUEST, request),
  deleteSuccess: (deleted: WatchlistRef & { ownership: WatchlistOwnership }) =>
    createAction(WatchlistActionTypes.DELETE_SUCCESS, deleted),
  renameRequest: (request: WatchlistRef & { name: string; callback?: () => unknown }) =>
    createAction(WatchlistActionTypes.RENAME_REQUEST, request),
  renameSuccess: (renamed: WatchlistRef & { name: string }) =>
    createAction(WatchlistActionTypes.RENAME_SUCCESS, renamed),
  saveRequest: (request: { watchlist: WatchlistSummary }) =>
    createAction(WatchlistActionTypes.SAVE_REQUEST, request),
  // The reducer only clears `isSaving` on this action and doesn't read the response, so its type
  // stays open.
  saveSuccess: (response: unknown) => createAction(WatchlistActionTypes.SAVE_SUCCESS, response),

  addVodRequest: (request: VodChange) =>
    createAction(WatchlistActionTypes.ADD_VOD_REQUEST, request),
  // `watchlist` is the complete new value to store, not a difference. It is undefined when the
  // watchlist isn't in the store, and the reducer then leaves `data` as it is.
  addVodSuccess: (changed: { watchlist?: StoredWatchlist }) =>
    createAction(WatchlistActionTypes.ADD_VOD_SUCCESS, changed),
  removeVodRequest: (request: VodChange) =>
    createAction(WatchlistActionTypes.REMOVE_VOD_REQUEST, request),
  removeVodSuccess: (changed: { watchlist?: StoredWatchlist }) =>
    createAction(WatchlistActionTypes.REMOVE_VOD_SUCCESS, changed),
  reorderRequest: (request: Reordering) =>
    createAction(WatchlistActionTypes.REORDER_REQUEST, request),
  // Leaves out `lastSeen` and `callReorderApi`, which matter to the saga alone.
  reorderSuccess: (reordered: Pick<Reordering, 'watchlistExternalId' | 'newContent'>) =>
    createAction(WatchlistActionTypes.REORDER_SUCCESS, reordered),

  // Ends any operation that fails. If the error names a `list`, the status of that list is marked
  // as failed too.
  errorRequest: (error: WatchlistError) => createAction(WatchlistActionTypes.ERROR, error),
};
/**
 * The union of what the creators return, so a new creator extends it without further changes.
 */
export type WatchlistAction = ActionOf<typeof WatchlistActions>;
