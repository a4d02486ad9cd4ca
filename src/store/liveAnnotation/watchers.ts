/*
 * Loads a session's annotation document on request and reports success or failure, with additions
 * and deletions wired in as live updates to that request.
 */
import { call, put } from 'typed-redux-saga';
import { LiveAnnotationApi } from '@/api/liveAnnotation';
import { onEvery } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { LiveAnnotationActions, LiveAnnotationActionTypes } from './actions';

export function* liveAnnotationSagas() {
  const { FETCH_REQUEST, ADD_LIVE_ANNOTATION, DELETE_LIVE_ANNOTATION } = LiveAnnotationActionTypes;
  yield onEvery(
    FETCH_REQUEST,
    withLiveUpdates(
      [ADD_LIVE_ANNOTATION, DELETE_LIVE_ANNOTATION],
      handleFetchLiveAnnotationRequest,
    ),
  );
}

function* handleFetchLiveAnnotationRequest({
  payload,
}: ReturnType<typeof LiveAnnotationActions.fetchRequest>) {
  try {
    // Thrown inside the try, so a source without metadata ends as a normal failure and no call is
    // made.
    if (!payload.metadata) throw new Error('The source names no teams');
    const { annotations } = yield* call(LiveAnnotationApi.get, payload.json);
    // The request is spread in because the reducer takes the teams, channel and type from it.
    yield* put(LiveAnnotationActions.fetchSuccess({ ...payload, annotations }));
  } catch {
    yield* put(LiveAnnotationActions.fetchFailure({ sessionId: payload.sessionId }));
  }
}
