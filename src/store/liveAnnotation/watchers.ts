import { call, put } from 'typed-redux-saga';
import { LiveAnnotationApi } from '@/api/liveAnnotation';
import { onEvery } from '@/store/effects';
import { LiveAnnotationActions, LiveAnnotationActionTypes } from './actions';

export function* liveAnnotationSagas() {
  yield onEvery(LiveAnnotationActionTypes.FETCH_REQUEST, handleFetchLiveAnnotationRequest);
}

function* handleFetchLiveAnnotationRequest({
  payload,
}: ReturnType<typeof LiveAnnotationActions.fetchRequest>) {
  try {
    const { annotations } = yield* call(LiveAnnotationApi.get, payload.json);
    if (!payload.metadata) throw new Error('The annotations name no teams');
    yield* put(LiveAnnotationActions.fetchSuccess({ ...payload, annotations }));
  } catch {
    yield* put(LiveAnnotationActions.fetchFailure({ sessionId: payload.sessionId }));
  }
}
