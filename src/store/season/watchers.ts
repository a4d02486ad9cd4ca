import { call, put, select } from 'typed-redux-saga';
import { SeasonApi } from '@/api/season';
import { onPages } from '@/store/effects';
import { SeasonActions, SeasonActionTypes, SeasonSelectors } from './slice';

export function* seasonSagas() {
  yield onPages(
    [SeasonActionTypes.FETCH_REQUEST, handleFetchSeasonRequest],
    [SeasonActionTypes.FETCH_NEXT_REQUEST, handleFetchNextSeasonRequest],
    ({ payload }) => String(payload.seasonId),
  );
}

function* handleFetchSeasonRequest({ payload }: ReturnType<typeof SeasonActions.fetchRequest>) {
  const { seasonId, rpp } = payload;
  try {
    yield* put(SeasonActions.fetchSuccess(yield* call(SeasonApi.get, seasonId, { rpp })));
  } catch {
    yield* put(SeasonActions.fetchFailure(payload));
  }
}

function* handleFetchNextSeasonRequest({
  payload,
}: ReturnType<typeof SeasonActions.fetchNextRequest>) {
  const { seasonId, rpp } = payload;
  const season = yield* select(SeasonSelectors.getSeasonById, seasonId);
  if (!season?.paging.moreDataAvailable) return;
  const { lastSeen } = season.paging;
  try {
    const page = yield* call(SeasonApi.get, seasonId, { lastSeen, rpp });
    yield* put(SeasonActions.fetchNextSuccess(page));
  } catch {
    yield* put(SeasonActions.fetchFailure(payload));
  }
}
