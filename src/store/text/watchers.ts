/*
 * Fetches the requested texts on each request and dispatches the outcome. A call that throws
 * becomes a failure action, so the error ends here.
 */
import { call, put } from 'typed-redux-saga';
import { TextApi } from '@/api/text';
import { onEvery } from '@/store/effects';
import { TextActions, TextActionTypes } from './slice';

export function* textSagas() {
  yield onEvery(TextActionTypes.FETCH_REQUEST, handleFetchTextRequest);
}

function* handleFetchTextRequest({ payload }: ReturnType<typeof TextActions.fetchRequest>) {
  try {
    yield* put(TextActions.fetchSuccess(yield* call(TextApi.get, payload)));
  } catch {
    yield* put(TextActions.fetchFailure());
  }
}
