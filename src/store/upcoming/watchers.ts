import { call, put } from 'typed-redux-saga';
import { getUpcoming } from '@/api/upcoming';
import { onEvery } from '@/store/effects';
import { UpcomingActions, UpcomingActionTypes } from './actions';

export function* upcomingSagas() {
  yield onEvery(UpcomingActionTypes.FETCH_REQUEST, handleFetchUpcomingRequest);
  yield onEvery(UpcomingActionTypes.FETCH_NEXT_PAGE_REQUEST, handleFetchUpcomingNextPageRequest);
}

function* handleFetchUpcomingRequest({ payload }: ReturnType<typeof UpcomingActions.fetchRequest>) {
  try {
    yield* put(UpcomingActions.fetchSuccess(yield* call(getUpcoming, payload)));
  } catch {
    yield* put(UpcomingActions.fetchFailure());
  }
}

function* handleFetchUpcomingNextPageRequest({
  payload,
}: ReturnType<typeof UpcomingActions.fetchNextPageRequest>) {
  try {
    yield* put(UpcomingActions.fetchNextPageSuccess(yield* call(getUpcoming, payload)));
  } catch {
    yield* put(UpcomingActions.fetchFailure());
  }
}
