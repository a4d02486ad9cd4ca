/*
 * Loads the football tables on a FETCH_REQUEST and answers with a success or failure action.
 */
import { call, put } from 'typed-redux-saga';
import { FootballStandingApi } from '@/api/football';
import { onEvery } from '@/store/effects';
import { FootballStandingActions, FootballStandingActionTypes } from './actions';

export function* footballStandingSagas() {
  yield onEvery(FootballStandingActionTypes.FETCH_REQUEST, handleFootballStandingFetchRequest);
}

function* handleFootballStandingFetchRequest() {
  try {
    const { standings } = yield* call(FootballStandingApi.get);
    yield* put(FootballStandingActions.fetchSuccess(standings));
  } catch {
    // The error ends here, so the state learns that the fetch failed but not why.
    yield* put(FootballStandingActions.fetchFailure());
  }
}
