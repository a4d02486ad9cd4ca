import { call, put, select } from 'typed-redux-saga';
import { getLiveKey } from '@/api/contentModel';
import { LiveEventApi } from '@/api/liveEvent';
import { onEvery } from '@/store/effects';
import { LiveEventActions, LiveEventActionTypes } from './actions';
import { LiveEventSelectors } from './selectors';

export function* liveEventSagas() {
  yield onEvery(LiveEventActionTypes.FETCH_REQUEST, handleFetchLiveEventRequest);
  yield onEvery(LiveEventActionTypes.FETCH_NEXT_PAGE_REQUEST, handleFetchLiveEventNextPageRequest);
  yield onEvery(LiveEventActionTypes.ADD_EVENT, handleLiveEventAdd);
  yield onEvery(LiveEventActionTypes.REMOVE_EVENT, handleLiveEventRemove);
}

function* handleFetchLiveEventRequest({
  payload,
}: ReturnType<typeof LiveEventActions.fetchRequest>) {
  try {
    yield* put(LiveEventActions.fetchSuccess(yield* call(LiveEventApi.get, payload)));
  } catch {
    yield* put(LiveEventActions.fetchFailure());
  }
}

function* handleFetchLiveEventNextPageRequest({
  payload,
}: ReturnType<typeof LiveEventActions.fetchNextPageRequest>) {
  try {
    yield* put(LiveEventActions.fetchNextPageSuccess(yield* call(LiveEventApi.get, payload)));
  } catch {
    yield* put(LiveEventActions.fetchFailure());
  }
}

function* handleLiveEventAdd({
  payload: { content, shouldUpdateContent, isRepeat },
}: ReturnType<typeof LiveEventActions.addEvent>) {
  const { id } = content;
  if (!id) return;
  const { ids } = yield* select(LiveEventSelectors.getState);
  const isListed = ids.includes(getLiveKey(id));
  if (!isListed && !isRepeat) yield* put(LiveEventActions.incrementCount());
  if (shouldUpdateContent) yield* put(LiveEventActions.addedEvent({ ...content, id }));
}

function* handleLiveEventRemove({
  payload: { content, shouldUpdateContent },
}: ReturnType<typeof LiveEventActions.removeEvent>) {
  const { id } = content;
  if (!id) return;
  if (shouldUpdateContent) yield* put(LiveEventActions.removedEvent(id));
  yield* put(LiveEventActions.decrementCount());
}
