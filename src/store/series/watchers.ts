/*
 * Fetches pages of a series from the API and dispatches the outcome. A first page can also trigger
 * the fetch of the series' first season, while a next page continues from the `lastSeen` of the
 * stored series.
 */
import { call, put, select } from 'typed-redux-saga';
import { SeriesApi } from '@/api/season';
import { onPages } from '@/store/effects';
import { SeasonActions } from '@/store/season/slice';
import { SeriesActions, SeriesActionTypes, SeriesSelectors } from './slice';

export function* seriesSagas() {
  yield onPages(
    [SeriesActionTypes.FETCH_REQUEST, handleFetchSeriesRequest],
    [SeriesActionTypes.FETCH_NEXT_REQUEST, handleFetchNextSeriesRequest],
    ({ payload }) => String(payload.seriesId),
  );
}

function* handleFetchSeriesRequest({ payload }: ReturnType<typeof SeriesActions.fetchRequest>) {
  const { seriesId, rpp, shouldFetchFirstSeason } = payload;
  try {
    const series = yield* call(SeriesApi.getById, seriesId, { rpp });
    yield* put(SeriesActions.fetchSuccess(series));
    // A series without seasons gives undefined here, and then no season is requested.
    const seasonId = series.seasons[0]?.id;
    if (shouldFetchFirstSeason && seasonId) yield* put(SeasonActions.fetchRequest({ seasonId }));
  } catch {
    yield* put(SeriesActions.fetchFailure(payload));
  }
}

function* handleFetchNextSeriesRequest({
  payload,
}: ReturnType<typeof SeriesActions.fetchNextRequest>) {
  const { seriesId, rpp } = payload;
  const series = yield* select(SeriesSelectors.getSeriesById, seriesId);
  // Without a stored series there is no `lastSeen` to continue from, and after the last page there
  // is nothing left to fetch.
  if (!series?.paging.moreDataAvailable) return;
  const { lastSeen } = series.paging;
  try {
    const page = yield* call(SeriesApi.getById, seriesId, { lastSeen, rpp });
    yield* put(SeriesActions.fetchNextSuccess(page));
  } catch {
    yield* put(SeriesActions.fetchFailure(payload));
  }
}
