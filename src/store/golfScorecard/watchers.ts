import { call, put } from 'typed-redux-saga';
import { GolfScorecardApi } from '@/api/golf';
import { onEvery } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { GolfScorecardActions, GolfScorecardActionTypes } from './slice';

export function* golfScorecardSagas() {
  const { FETCH_REQUEST, LIVE_UPDATE } = GolfScorecardActionTypes;
  yield onEvery(FETCH_REQUEST, withLiveUpdates(LIVE_UPDATE, handleFetchScorecard));
}

function* handleFetchScorecard({ payload }: ReturnType<typeof GolfScorecardActions.fetch>) {
  try {
    yield* put(GolfScorecardActions.fetchSuccess(yield* call(GolfScorecardApi.fetch, payload)));
  } catch {
    yield* put(GolfScorecardActions.fetchFailure(payload));
  }
}
