/*
 * Reads watchlists from the store and puts the full items in place of their keys. The items come
 * from the content slice, so a result depends on both slices. Memoization keeps the references
 * stable, so that unrelated state changes don't look like new watchlists.
 */
import { createSelector, weakMapMemoize } from 'reselect';
import type { ContentId, ContentItem } from '@/api/contentModel';
import { WATCHLIST_OWNERSHIP } from '@/api/watchlist';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import { hasSameElements } from '@/store/lists';
import type { RootState } from '@/store/slices';
import { isNormalizedDetailedWatchlist } from './typeGuards';
import type { StoredWatchlist } from './types';

const getNormalizedState = (state: RootState) => state.watchlist;
const getNormalizedWatchlists = (state: RootState) => getNormalizedState(state).data;
const getNormalizedWatchlistById = (state: RootState, watchlistExternalId: ContentId) =>
  getNormalizedWatchlists(state)[watchlistExternalId];
const getListStatus = (state: RootState, key: ContentId) => getNormalizedState(state).statuses[key];
const getPagingInfo = (state: RootState) => getNormalizedState(state).pagingInfo;

/**
 * The same watchlist and content array give the same object again, which `hasSameElements` relies
 * on further down.
 */
const withContent = weakMapMemoize((watchlist: StoredWatchlist, content: ContentItem[]) => ({
  ...watchlist,
  content,
}));

/** Includes the watchlist's videos once they have been fetched. */
function getWatchlistById(state: RootState, watchlistExternalId: ContentId) {
  const watchlist = getNormalizedWatchlistById(state, watchlistExternalId);
  // A summary without content fails the guard and is returned as stored. Empty content passes,
  // because `every` holds for an empty array.
  return isNormalizedDetailedWatchlist(watchlist)
    ? withContent(watchlist, getItemsByKeys(watchlist.content, state.content.contents))
    : watchlist;
}

/**
 * Each call makes a selector with its own cache. It recomputes on every state change, but returns
 * the previous array if the elements are the same. Ids without a stored watchlist are skipped.
 */
const makeGetWatchlists = () =>
  createSelector(
    [(state: RootState) => state, (_: RootState, ownedOnly = false) => ownedOnly],
    (state, ownedOnly) =>
      getNormalizedState(state)
        .ids.flatMap(id => getWatchlistById(state, id) ?? [])
        .filter(({ ownership }) => !ownedOnly || ownership !== WATCHLIST_OWNERSHIP.SHARED),
    { memoizeOptions: { resultEqualityCheck: hasSameElements } },
  );

/** Selects the slice with denormalised `watchlists` instead of `ids` and `data`. */
const makeGetState = () =>
  createSelector(
    [getNormalizedState, makeGetWatchlists()],
    ({ ids: _, data: __, ...slice }, watchlists) => ({ ...slice, watchlists }),
  );

export const WatchlistSelectors = {
  getNormalizedState,
  getNormalizedWatchlists,
  getNormalizedWatchlistById,
  getListStatus,
  getPagingInfo,
  getState: makeGetState(),
  getWatchlistById,

  // These factories hand out the shared functions, whereas `makeGetState` builds a new memoized
  // selector on each call.
  makegetNormalizedState: () => getNormalizedState,
  makeGetNormalizedWatchlists: () => getNormalizedWatchlists,
  makeGetPagingInfo: () => getPagingInfo,
  makeGetState,
  makeGetWatchlistById: () => getWatchlistById,
};
