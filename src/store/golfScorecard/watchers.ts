import { call, put } from 'typed-redux-saga';
import { GolfScorecardApi } from '@/api/golf';
import { onEvery } from '@/store/effects';
import { GolfScorecardActions, GolfScorecardActionTypes } from './slice';

export function* golfScorecardSagas() {
  yield onEvery(GolfScorecardActionTypes.FETCH_REQUEST, handleFetchScorecard);
}

function* handleFetchScorecard({ payload }: ReturnType<typeof GolfScorecardActions.fetch>) {
  try {
    yield* put(GolfScorecardActions.fetchSuccess(yield* call(GolfScorecardApi.fetch, payload)));
  } catch {
    yield* put(GolfScorecardActions.fetchFailure());
  }
}
