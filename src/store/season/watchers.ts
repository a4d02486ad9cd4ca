import { call, put, race, select, take } from 'typed-redux-saga';
import { SeasonApi } from '@/api/season';
import { onEvery } from '@/store/effects';
import { SeasonActions, SeasonActionTypes, SeasonSelectors } from './slice';

export function* seasonSagas() {
  yield onEvery(SeasonActionTypes.FETCH_REQUEST, handleFetchSeasonRequest);
  yield onEvery(SeasonActionTypes.FETCH_NEXT_REQUEST, handleFetchNextSeasonRequest);
}

function* handleFetchSeasonRequest({
  payload: { seasonId, rpp },
}: ReturnType<typeof SeasonActions.fetchRequest>) {
  try {
    yield* put(SeasonActions.fetchSuccess(yield* call(SeasonApi.get, seasonId, { rpp })));
  } catch {
    yield* put(SeasonActions.fetchFailure());
  }
}

function* handleFetchNextSeasonRequest({
  payload: { seasonId, rpp },
}: ReturnType<typeof SeasonActions.fetchNextRequest>) {
  const season = yield* select(SeasonSelectors.getSeasonById, seasonId);
  if (!season?.paging.moreDataAvailable) return;
  const { lastSeen } = season.paging;
  try {
    const { page } = yield* race({
      page: call(SeasonApi.get, seasonId, { lastSeen, rpp }),
      // The user has chosen another season, whose loading state this result would end.
      superseded: take(SeasonActionTypes.FETCH_REQUEST),
    });
    if (page) yield* put(SeasonActions.fetchNextSuccess(page));
  } catch {
    yield* put(SeasonActions.fetchFailure());
  }
}
