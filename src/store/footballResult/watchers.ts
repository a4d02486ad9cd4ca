import { FootballResultApi } from '@/api/football';
import { onEvery, until } from '@/store/effects';
import { createWorkers } from '@/store/pagedMatches/watchers';
import { FootballResultActions, FootballResultActionTypes } from './slice';

const { firstPage: handleFetchResultRequest, nextPage: handleFetchResultNextPageRequest } =
  createWorkers(FootballResultActions, FootballResultApi);

export function* footballResultSagas() {
  yield onEvery(FootballResultActionTypes.FETCH_REQUEST, handleFetchResultRequest);
  yield onEvery(
    FootballResultActionTypes.FETCH_NEXT_PAGE_REQUEST,
    until(FootballResultActionTypes.FETCH_SUCCESS, handleFetchResultNextPageRequest),
  );
}
