/*
 * Carries out the watchlist requests against the backend and reports each outcome to the store. A
 * handler makes its call first and dispatches the success action afterwards, so the store changes
 * only once the backend has accepted. Handlers don't catch errors: the wrappers around them do,
 * with `storeError` outermost and `withAlert` inside it where the user needs an alert. Callbacks
 * run last, when the reducer has already handled the success.
 */
import { call, put, select } from 'typed-redux-saga';
import { type ContentId, getVodKey, type PagingInfo } from '@/api/contentModel';
import { WatchlistApi } from '@/api/watchlist';
import { callNotSavedAlert } from '@/services/alerts';
import { onEvery, onPages } from '@/store/effects';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import type { RootState } from '@/store/slices';
import { WatchlistActions, WatchlistActionTypes } from './actions';
import { WatchlistSelectors } from './selectors';
import { WatchlistTransformers } from './transformers';
import { isNormalizedDetailedWatchlist } from './typeGuards';
import { COLLECTION, type WatchlistError } from './types';

const { getNormalizedWatchlistById } = WatchlistSelectors;

export function* watchlistSagas() {
  yield onPages(
    [WatchlistActionTypes.FETCH_REQUEST, storeError(handleFetchWatchlistsRequest, getListKey)],
    [WatchlistActionTypes.FETCH_NEXT_REQUEST, storeError(handleFetchNextRequest, getListKey)],
  );
  // `getListKey` is also the last argument here, because these requests belong to separate
  // watchlists, while the pair above serves a single list.
  yield onPages(
    [
      WatchlistActionTypes.FETCH_BY_ID_REQUEST,
      storeError(handleFetchWatchlistByIdRequest, getListKey),
    ],
    [
      WatchlistActionTypes.FETCH_NEXT_VODS_REQUEST,
      storeError(handleFetchNextVodsRequest, getListKey),
    ],
    getListKey,
  );
  yield onRequest(WatchlistActionTypes.CREATE_REQUEST, handleCreateWatchlistRequest);
  // `withAlert` has to be the inner wrapper: `storeError` doesn't rethrow, so an alert around it
  // would never see the failure.
  yield onRequest(WatchlistActionTypes.DELETE_REQUEST, withAlert(handleDeleteWatchlistRequest));
  yield onRequest(WatchlistActionTypes.RENAME_REQUEST, withAlert(handleRenameWatchlistRequest));
  yield onRequest(WatchlistActionTypes.SAVE_REQUEST, handleSaveWatchlistRequest);
  yield onRequest(WatchlistActionTypes.ADD_VOD_REQUEST, handleAddVodToWatchlistRequest);
  yield onRequest(
    WatchlistActionTypes.REMOVE_VOD_REQUEST,
    withAlert(handleRemoveVodFromWatchlistRequest),
  );
  yield onRequest(WatchlistActionTypes.REORDER_REQUEST, handleReorderWatchlistRequest);
}

interface PageRequest {
  type: string;
  payload?: { watchlistExternalId?: ContentId; lastSeen?: PagingInfo['lastSeen'] };
}

/**
 * Gives the key that the reducer uses in `statuses`: 42 for a request about watchlist 42, and
 * `COLLECTION` for one without an id, with or without a payload.
 */
const getListKey = ({ payload }: PageRequest) => payload?.watchlistExternalId ?? COLLECTION;

type Handler<A> = (action: A) => Generator<unknown, void>;

/** Stores any failure as the slice's error. */
const storeError = <A>(handle: Handler<A>, getList?: (action: A) => ContentId) =>
  function* run(action: A) {
    try {
      yield* handle(action);
    } catch (error) {
      // Without `getList` the list stays undefined, and the reducer then resets the flags but
      // touches no list status.
      const list = getList?.(action);
      yield* put(WatchlistActions.errorRequest({ ...toWatchlistError(error), list }));
    }
  };

/** The sheet that creates a watchlist and adds videos to it shows its errors itself. */
const withAlert = <A>(handle: Handler<A>): Handler<A> =>
  function* run(action) {
    try {
      yield* handle(action);
    } catch (error) {
      callNotSavedAlert(error);
      // Thrown again so that `storeError` still records the error and the operation's flag is
      // cleared.
      throw error;
    }
  };

/**
 * For operations other than page fetches, so no list is named when they fail.
 */
const onRequest = <A extends { type: string }>(type: A['type'], handle: Handler<A>) =>
  onEvery(type, storeError(handle));

function toWatchlistError(failure: unknown): WatchlistError {
  // Anything can be thrown, and `Object` makes it possible to destructure even null or undefined,
  // which become an empty object. The fields are then undefined.
  const { response, messages, watchlistExternalId } = Object(failure);
  return { status: response?.status, messages, watchlistExternalId };
}

function* handleFetchWatchlistsRequest() {
  // The inner `yield*` finishes first, so nothing is dispatched if the call throws.
  yield* put(WatchlistActions.fetchSuccess(yield* call(WatchlistApi.fetch)));
}

function* handleFetchNextRequest({
  payload: { lastSeen },
}: ReturnType<typeof WatchlistActions.fetchNextRequest>) {
  yield* put(WatchlistActions.fetchNextSuccess(yield* call(WatchlistApi.fetchNext, lastSeen)));
}

function* handleFetchWatchlistByIdRequest({
  payload: { watchlistExternalId, keepsPages },
}: ReturnType<typeof WatchlistActions.fetchByIdRequest>) {
  const watchlist = yield* call(WatchlistApi.fetchById, watchlistExternalId);
  // `keepsPages` travels on with the response, as the reducer has no other way to know what the
  // request asked for.
  yield* put(WatchlistActions.fetchByIdSuccess({ ...watchlist, keepsPages }));
}

function* handleFetchNextVodsRequest({
  payload: { watchlistExternalId, lastSeen, rpp },
}: ReturnType<typeof WatchlistActions.fetchNextVodsRequest>) {
  const watchlist = yield* call(WatchlistApi.fetchNextVods, watchlistExternalId, lastSeen, rpp);
  yield* put(WatchlistActions.fetchNextVodsSuccess(watchlist));
}

function* handleCreateWatchlistRequest({
  payload: { name, callback },
}: ReturnType<typeof WatchlistActions.createRequest>) {
  const created = yield* call(WatchlistApi.create, name);
  yield* put(WatchlistActions.createSuccess(created));
  // The new watchlist's id comes from the response, so the callback can use it straight away, for
  // example to add a video.
  callback?.(created.watchlistExternalId);
}

function* handleDeleteWatchlistRequest({
  payload: { watchlistExternalId, ownerExid, ownership, watchlistExists, callback },
}: ReturnType<typeof WatchlistActions.deleteRequest>) {
  const deleted = yield* call(
    WatchlistApi.remove,
    watchlistExternalId,
    ownerExid,
    ownership,
    watchlistExists,
  );
  // Dispatches what the call returned, not the request's payload.
  yield* put(WatchlistActions.deleteSuccess(deleted));
  callback?.();
}

function* handleRenameWatchlistRequest({
  payload: { watchlistExternalId, name, callback },
}: ReturnType<typeof WatchlistActions.renameRequest>) {
  const renamed = yield* call(WatchlistApi.rename, name, watchlistExternalId);
  yield* put(WatchlistActions.renameSuccess(renamed));
  callback?.();
}

function* handleSaveWatchlistRequest({
  payload: { watchlist },
}: ReturnType<typeof WatchlistActions.saveRequest>) {
  yield* put(WatchlistActions.saveSuccess(yield* call(WatchlistApi.save, watchlist)));
}

const getThumbnails = (state: RootState, keys: string[]) =>
  WatchlistTransformers.getThumbnails(getItemsByKeys(keys, state.content.contents));

function* handleAddVodToWatchlistRequest({
  payload: { watchlistExternalId, contentId, callback },
}: ReturnType<typeof WatchlistActions.addVodRequest>) {
  yield* call(WatchlistApi.addVod, contentId, watchlistExternalId);
  // Read after the call, so that changes made to the watchlist while the backend was answering are
  // kept.
  let watchlist = yield* select(getNormalizedWatchlistById, watchlistExternalId);
  // If its keys were never fetched, the watchlist is passed on unchanged, since a list with just
  // this video would look complete.
  if (isNormalizedDetailedWatchlist(watchlist)) {
    const thumbnails = yield* select(getThumbnails, watchlist.content);
    // The new key goes to the end, in a new array, because the selected one belongs to the store.
    const content = [...watchlist.content, getVodKey(contentId)];
    watchlist = { ...watchlist, content, thumbnails };
  }
  yield* put(WatchlistActions.addVodSuccess({ watchlist }));
  callback?.();
}

function* handleRemoveVodFromWatchlistRequest({
  payload: { watchlistExternalId, contentId, callback },
}: ReturnType<typeof WatchlistActions.removeVodRequest>) {
  yield* call(WatchlistApi.removeVod, watchlistExternalId, contentId);
  let watchlist = yield* select(getNormalizedWatchlistById, watchlistExternalId);
  if (isNormalizedDetailedWatchlist(watchlist)) {
    // A key that isn't in the list changes nothing, and one that occurs twice is removed in both
    // places.
    const content = watchlist.content.filter(key => key !== getVodKey(contentId));
    // Taken from the remaining keys, so the cover moves up: if all five videos have images,
    // removing the second leaves those of 1, 3, 4 and 5.
    const thumbnails = yield* select(getThumbnails, content);
    watchlist = { ...watchlist, content, thumbnails };
  }
  yield* put(WatchlistActions.removeVodSuccess({ watchlist }));
  callback?.();
}

function* handleReorderWatchlistRequest({
  payload: { watchlistExternalId, newContent, lastSeen, callReorderApi = true },
}: ReturnType<typeof WatchlistActions.reorderRequest>) {
  // Omitting the flag means true. With false, only the stored order and cover are updated.
  if (callReorderApi) {
    yield* call(WatchlistApi.reorder, watchlistExternalId, newContent, lastSeen);
  }
  // Dispatches the requested order itself, as the call's result isn't used.
  yield* put(WatchlistActions.reorderSuccess({ watchlistExternalId, newContent }));
}
