import { call, put } from 'typed-redux-saga';
import { FootballFixtureApi } from '@/api/football';
import { onEvery } from '@/store/effects';
import { FootballFixtureActions, FootballFixtureActionTypes } from './actions';

export function* footballFixtureSagas() {
  yield onEvery(FootballFixtureActionTypes.FETCH_REQUEST, handleFetchFixtureRequest);
  yield onEvery(
    FootballFixtureActionTypes.FETCH_NEXT_PAGE_REQUEST,
    handleFetchFixtureNextPageRequest,
  );
}

function* handleFetchFixtureRequest({
  payload,
}: ReturnType<typeof FootballFixtureActions.fetchRequest>) {
  try {
    yield* put(FootballFixtureActions.fetchSuccess(yield* call(FootballFixtureApi.get, payload)));
  } catch {
    yield* put(FootballFixtureActions.fetchFailure());
  }
}

function* handleFetchFixtureNextPageRequest({
  payload,
}: ReturnType<typeof FootballFixtureActions.fetchNextPageRequest>) {
  try {
    yield* put(
      FootballFixtureActions.fetchNextPageSuccess(yield* call(FootballFixtureApi.get, payload)),
    );
  } catch {
    yield* put(FootballFixtureActions.fetchFailure());
  }
}
