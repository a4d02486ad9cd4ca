import { FootballFixtureApi } from '@/api/football';
import { onEvery, until } from '@/store/effects';
import { createWorkers } from '@/store/pagedMatches/watchers';
import { FootballFixtureActions, FootballFixtureActionTypes } from './slice';

const { firstPage: handleFetchFixtureRequest, nextPage: handleFetchFixtureNextPageRequest } =
  createWorkers(FootballFixtureActions, FootballFixtureApi);

export function* footballFixtureSagas() {
  yield onEvery(FootballFixtureActionTypes.FETCH_REQUEST, handleFetchFixtureRequest);
  yield onEvery(
    FootballFixtureActionTypes.FETCH_NEXT_PAGE_REQUEST,
    until(FootballFixtureActionTypes.FETCH_SUCCESS, handleFetchFixtureNextPageRequest),
  );
}
