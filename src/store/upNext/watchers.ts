/*
 * Answers a fetch request with a success or a failure action; a newer request, even for another
 * session, drops the one in progress.
 */
import { call, put } from 'typed-redux-saga';
import { getUpNext } from '@/api/upNext';
import { onLatest } from '@/store/effects';
import { UpNextActions, UpNextActionTypes } from './actions';

export function* upNextSagas() {
  yield onLatest(UpNextActionTypes.FETCH_REQUEST, handleFetchUpNextRequest);
}

function* handleFetchUpNextRequest({ payload }: ReturnType<typeof UpNextActions.fetchRequest>) {
  try {
    const response = yield* call(getUpNext, payload);
    // sessionId comes last in the object, so the request's own id decides where the lists are
    // stored.
    yield* put(UpNextActions.fetchSuccess({ ...response, sessionId: payload.sessionId }));
  } catch {
    yield* put(UpNextActions.fetchFailure(payload));
  }
}
