import { call, put } from 'typed-redux-saga';
import { getUpcoming } from '@/api/upcoming';
import { onLatest } from '@/store/effects';
import { UpcomingActions, UpcomingActionTypes } from './slice';

const { FETCH_REQUEST, FETCH_NEXT_PAGE_REQUEST } = UpcomingActionTypes;

export function* upcomingSagas() {
  // A refresh cancels a pending next page, which would leave a gap after the new first page.
  yield onLatest([FETCH_REQUEST, FETCH_NEXT_PAGE_REQUEST], handleFetchUpcomingRequest);
}

function* handleFetchUpcomingRequest({
  type,
  payload,
}: ReturnType<(typeof UpcomingActions)['fetchRequest' | 'fetchNextPageRequest']>) {
  const { fetchSuccess, fetchNextPageSuccess, fetchFailure } = UpcomingActions;
  try {
    const page = yield* call(getUpcoming, payload);
    yield* put(type === FETCH_REQUEST ? fetchSuccess(page) : fetchNextPageSuccess(page));
  } catch {
    yield* put(fetchFailure());
  }
}
