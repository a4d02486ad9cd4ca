import { call, put } from 'typed-redux-saga';
import { FootballResultApi } from '@/api/football';
import { onEvery } from '@/store/effects';
import { FootballResultActions, FootballResultActionTypes } from './actions';

export function* footballResultSagas() {
  yield onEvery(FootballResultActionTypes.FETCH_REQUEST, handleFetchResultRequest);
  yield onEvery(
    FootballResultActionTypes.FETCH_NEXT_PAGE_REQUEST,
    handleFetchResultNextPageRequest,
  );
}

function* handleFetchResultRequest({
  payload,
}: ReturnType<typeof FootballResultActions.fetchRequest>) {
  try {
    yield* put(FootballResultActions.fetchSuccess(yield* call(FootballResultApi.get, payload)));
  } catch {
    yield* put(FootballResultActions.fetchFailure());
  }
}

function* handleFetchResultNextPageRequest({
  payload,
}: ReturnType<typeof FootballResultActions.fetchNextPageRequest>) {
  try {
    yield* put(
      FootballResultActions.fetchNextPageSuccess(yield* call(FootballResultApi.get, payload)),
    );
  } catch {
    yield* put(FootballResultActions.fetchFailure());
  }
}
