/*
 * Fetches a scorecard for each request action and puts the outcome back into the store, with live
 * updates of the same slice passed to withLiveUpdates.
 */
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
    const scorecard = yield* call(GolfScorecardApi.fetch, payload);
    // The response can name another tournament than the request.
    const tournamentRef = { id: payload.tournamentExid };
    // Both references are spread after the response, so the reducer files the scorecard under the
    // ids that were asked for.
    const playerRef = { id: payload.playerExid };
    yield* put(GolfScorecardActions.fetchSuccess({ ...scorecard, tournamentRef, playerRef }));
  } catch {
    // The failure returns the request's parameters, from which the reducer takes the player.
    yield* put(GolfScorecardActions.fetchFailure(payload));
  }
}
