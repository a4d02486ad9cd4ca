/*
 * Loads a day's games for a fetch and a refresh alike. One handler serves both, as they differ
 * only in what the reducer does with the request.
 */
import { call, put } from 'typed-redux-saga';
import { BasketballScheduleApi } from '@/api/basketball';
import { onEvery } from '@/store/effects';
import { BasketballScheduleActions, BasketballScheduleActionTypes } from './slice';

export function* basketballScheduleSagas() {
  const { FETCH_REQUEST, REFRESH_REQUEST } = BasketballScheduleActionTypes;
  yield onEvery([FETCH_REQUEST, REFRESH_REQUEST], handleFetch);
}

function* handleFetch({
  payload,
}: ReturnType<(typeof BasketballScheduleActions)['fetch' | 'refresh']>) {
  const { gameDate } = payload;
  try {
    const games = yield* call(BasketballScheduleApi.fetch, payload);
    // The time is taken after the response, so it marks the arrival of the games, not the start of
    // the request.
    yield* put(BasketballScheduleActions.fetchSuccess({ games, gameDate, fetchedAt: Date.now() }));
  } catch (error) {
    yield* put(BasketballScheduleActions.fetchFailure({ error, gameDate }));
  }
}
