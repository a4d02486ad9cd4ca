/*
 * Keeps the watchlists, their paging and the status of each operation. An action first changes the
 * data in `withChange`, and then any flags listed for it are merged on top. Page requests and
 * responses go through `withList` instead, which updates the status of one list and copies it into
 * the shared flags. Videos are stored as item keys, so the items themselves have to be looked up
 * elsewhere.
 */
import { type ContentId, getContentKey } from '@/api/contentModel';
import { union } from '@/store/lists';
import {
  failPage,
  idleList,
  keepFurtherPages,
  pagingInitialState,
  receivePage,
  requestFirstPage,
  requestNextPage,
  updateStatus,
} from '@/store/paging';
import { type WatchlistAction, WatchlistActionTypes } from './actions';
import { flagsByAction, idleFlags } from './flags';
import { WatchlistTransformers } from './transformers';
import { COLLECTION, type StoredWatchlist, type WatchlistState } from './types';

const initialState: WatchlistState = {
  ...idleFlags,
  statuses: {},
  pagingInfo: pagingInitialState,
  ids: [],
  data: {},
};

export function watchlistReducer(state = initialState, action: WatchlistAction): WatchlistState {
  if (action.type === WatchlistActionTypes.ERROR) {
    const { list } = action.payload;
    // Only a failed page names a list; other errors leave the statuses alone.
    const failed = list === undefined ? state : withList(state, list, failPage);
    // The error action doesn't tell which operation failed, so all flags go back to idle. They are
    // spread after `failed` to override what `withList` has set.
    return { ...failed, ...idleFlags, error: action.payload };
  }
  const flags = flagsByAction[action.type];
  const changed = withChange(state, action);
  // An action with flags also clears the last error. Page actions have no entry here, and
  // `withList` clears the error for them.
  return flags ? { ...changed, ...flags, error: undefined } : changed;
}

/**
 * `key` is `COLLECTION` or a watchlist's id, and it decides which pair of flags mirrors the
 * status. A first page of watchlist 42 sets `isFetchingById`, while one of the collection sets
 * `isFetching`.
 */
function withList(state: WatchlistState, key: ContentId, update: typeof failPage): WatchlistState {
  const statuses = updateStatus(state.statuses, key, update);
  const { isFetching, isFetchingNext } = statuses[key] ?? idleList;
  return {
    ...state,
    statuses,
    ...(key === COLLECTION
      ? { isFetching, isFetchingNext }
      : { isFetchingById: isFetching, isFetchingNextVods: isFetchingNext }),
    error: undefined,
  };
}

const withWatchlist = (state: WatchlistState, watchlist?: StoredWatchlist): WatchlistState =>
  watchlist
    ? { ...state, data: { ...state.data, [watchlist.watchlistExternalId]: watchlist } }
    : state;

const withVideos = (state: WatchlistState, watchlist: StoredWatchlist) =>
  withWatchlist(withList(state, watchlist.watchlistExternalId, receivePage), watchlist);

/** Does nothing if the watchlist is not stored. */
function changeWatchlist(state: WatchlistState, id: ContentId, change: Partial<StoredWatchlist>) {
  // The `&&` passes undefined on for an unknown id, so no partial watchlist is created from the
  // change alone.
  const stored = state.data[id];
  return withWatchlist(state, stored && { ...stored, ...change });
}

function withChange(state: WatchlistState, action: WatchlistAction): WatchlistState {
  switch (action.type) {
    case WatchlistActionTypes.FETCH_REQUEST:
      return withList(state, COLLECTION, requestFirstPage);
    case WatchlistActionTypes.FETCH_NEXT_REQUEST:
      return withList(state, COLLECTION, requestNextPage);
    case WatchlistActionTypes.FETCH_BY_ID_REQUEST:
      return withList(state, action.payload.watchlistExternalId, requestFirstPage);
    case WatchlistActionTypes.FETCH_NEXT_VODS_REQUEST:
      return withList(state, action.payload.watchlistExternalId, requestNextPage);

    case WatchlistActionTypes.FETCH_SUCCESS:
    case WatchlistActionTypes.FETCH_NEXT_SUCCESS: {
      const { watchlists, pagingInfo } = action.payload;
      const { ids, entities } = WatchlistTransformers.normalizeWatchlistCollection(watchlists);
      // The copy is needed because the loop below assigns to it, and the previous state must not
      // be mutated.
      const data = { ...state.data };
      // Summaries have no videos, so merging keeps any that are already stored.
      for (const watchlist of Object.values(entities)) {
        const { watchlistExternalId: id } = watchlist;
        data[id] = { ...data[id], ...watchlist };
      }
      const isFirstPage = action.type === WatchlistActionTypes.FETCH_SUCCESS;
      // A first page replaces the ids, whereas a further page is joined to them. `data` is merged
      // in both cases, so a watchlist that is not on the first page stays stored.
      const collection = { data, ids: isFirstPage ? ids : union(state.ids, ids), pagingInfo };
      return { ...withList(state, COLLECTION, receivePage), ...collection };
    }
    case WatchlistActionTypes.FETCH_BY_ID_SUCCESS: {
      const { keepsPages, ...response } = action.payload;
      const { watchlist } = WatchlistTransformers.normalizeDetailedWatchlist(response);
      const { watchlistExternalId: id, content, pagingInfo } = watchlist;
      // Without `keepsPages` no stored keys are handed over, and the watchlist starts again from
      // its first page.
      const stored = keepsPages ? state.data[id]?.content : undefined;
      return withVideos(state, {
        ...watchlist,
        content: keepFurtherPages(content, pagingInfo, stored),
      });
    }
    case WatchlistActionTypes.FETCH_NEXT_VODS_SUCCESS: {
      const { watchlist } = WatchlistTransformers.normalizeDetailedWatchlist(action.payload);
      const stored = state.data[watchlist.watchlistExternalId];
      const content = union(stored?.content ?? [], watchlist.content);
      // The new page's fields win, including its `pagingInfo`, so the next request continues from
      // there. `content` comes last, or the page's own keys would replace the joined ones.
      return withVideos(state, { ...stored, ...watchlist, content });
    }

    case WatchlistActionTypes.DELETE_SUCCESS: {
      const { watchlistExternalId } = action.payload;
      const { [watchlistExternalId]: _, ...data } = state.data;
      // Ids are compared as strings, so 42 and '42' count as the same watchlist.
      return { ...state, data, ids: state.ids.filter(id => `${id}` !== `${watchlistExternalId}`) };
    }
    case WatchlistActionTypes.RENAME_SUCCESS: {
      const { watchlistExternalId, name } = action.payload;
      return changeWatchlist(state, watchlistExternalId, { name });
    }
    case WatchlistActionTypes.REORDER_SUCCESS: {
      const { watchlistExternalId, newContent } = action.payload;
      // Order and cover change together, since the thumbnails come from the first items that have
      // an image.
      return changeWatchlist(state, watchlistExternalId, {
        content: newContent.map(getContentKey),
        thumbnails: WatchlistTransformers.getThumbnails(newContent),
      });
    }
    case WatchlistActionTypes.ADD_VOD_SUCCESS:
    case WatchlistActionTypes.REMOVE_VOD_SUCCESS:
      return withWatchlist(state, action.payload.watchlist);
    default:
      return state;
  }
}
