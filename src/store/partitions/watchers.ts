/*
 * Answers the partition requests by calling the API and putting the matching success or failure,
 * which the reducer stores. A change of language loads the partitions again. Updating the user's
 * choices goes further: it alerts the user on failure and hands the new access token to the
 * callback of the action on success.
 */
import { call, put, select } from 'typed-redux-saga';
import { PartitionsApi } from '@/api/partitions';
import { callNotSavedAlert } from '@/services/alerts';
import { acrossLogOut } from '@/store/effects';
import { LanguageActionTypes } from '@/store/language/actions';
import type { RootState } from '@/store/slices';
import { PartitionsActions, PartitionsActionTypes } from './actions';

export function* partitionsSagas() {
  const { onEvery } = acrossLogOut;
  yield onEvery(PartitionsActionTypes.FETCH_REQUEST, handleFetchPartitions);
  yield onEvery(PartitionsActionTypes.FETCH_NEXT_PAGE_REQUEST, handleFetchNextPartitions);
  yield onEvery(
    PartitionsActionTypes.FETCH_OPTIONS_NEXT_PAGE_REQUEST,
    handleFetchNextPartitionOptions,
  );
  yield onEvery(PartitionsActionTypes.UPDATE_USER_PARTITIONS_REQUEST, handleUpdateUserPartitions);
  yield onEvery(LanguageActionTypes.LANGUAGE_CHANGED, refetchPartitions);
}

/** The server translates their names. */
function* refetchPartitions() {
  const { data } = yield* select((state: RootState) => state.partitions);
  // Nothing is fetched if no partitions were loaded before. The request has no cursor, so its
  // answer replaces the whole list, including any further pages.
  if (data.length > 0) yield* put(PartitionsActions.fetchPartitionsRequest());
}

export function* handleFetchPartitions({
  payload,
}: ReturnType<typeof PartitionsActions.fetchPartitionsRequest>) {
  try {
    const page = yield* call(PartitionsApi.getPartitions, payload);
    yield* put(PartitionsActions.fetchPartitionsSuccess(page));
  } catch (error) {
    yield* put(PartitionsActions.fetchPartitionsFailure(error));
  }
}

function* handleFetchNextPartitions({
  payload,
}: ReturnType<typeof PartitionsActions.fetchPartitionsNextPageRequest>) {
  try {
    // Calls the same API function as a first page; the cursor in the payload selects the page, and
    // the different success action makes the reducer append it.
    const page = yield* call(PartitionsApi.getPartitions, payload);
    yield* put(PartitionsActions.fetchPartitionsNextPageSuccess(page));
  } catch (error) {
    yield* put(PartitionsActions.fetchPartitionsNextPageFailure(error));
  }
}

function* handleFetchNextPartitionOptions({
  payload,
}: ReturnType<typeof PartitionsActions.fetchPartitionOptionsNextPageRequest>) {
  try {
    const page = yield* call(PartitionsApi.getNextPartitionOptions, payload);
    const { partitionName } = payload;
    // The name comes from the request and is added here, because the reducer needs it to find the
    // partition.
    yield* put(PartitionsActions.fetchPartitionOptionsNextPageSuccess({ ...page, partitionName }));
  } catch (error) {
    yield* put(PartitionsActions.fetchPartitionOptionsNextPageFailure(error));
  }
}

function* handleUpdateUserPartitions({
  payload: { callback, ...request },
}: ReturnType<typeof PartitionsActions.updateUserPartitionsRequest>) {
  // Declared outside the try so that the callback can run after it. An error in the callback is
  // then not reported as a failed update, since the server has already accepted the choices.
  let token: string;
  try {
    // The parentheses are needed because a statement that starts with a brace would be read as a
    // block. The callback was split off above and is not sent.
    ({ authorisationToken: token } = yield* call(PartitionsApi.updateUserPartitions, request));
  } catch (error) {
    yield* put(PartitionsActions.updateUserPartitionsFailure(error));
    // The screen has moved on or closed by now.
    callNotSavedAlert(error);
    // Without this return the success would be put after the failure and the callback called
    // without a token.
    return;
  }
  // Lowers isUpdating before the callback runs, so the flag does not cover the storing of the
  // token.
  yield* put(PartitionsActions.updateUserPartitionsSuccess());
  yield* call(callback, token);
}
