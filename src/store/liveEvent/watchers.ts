import { put, select } from 'typed-redux-saga';
import { getLiveKey } from '@/api/contentModel';
import { LiveEventApi } from '@/api/liveEvent';
import { onEvery, onPageRequests } from '@/store/effects';
import { LiveEventActions, LiveEventActionTypes } from './actions';
import { LiveEventSelectors } from './selectors';

export function* liveEventSagas() {
  yield onPageRequests(LiveEventActionTypes, LiveEventActions, LiveEventApi.get);
  yield onEvery(LiveEventActionTypes.ADD_EVENT, handleLiveEventAdd);
  yield onEvery(LiveEventActionTypes.REMOVE_EVENT, handleLiveEventRemove);
}

function* handleLiveEventAdd({
  payload: { content, shouldUpdateContent },
}: ReturnType<typeof LiveEventActions.addEvent>) {
  const { id } = content;
  if (!id) return;
  const { ids, isCounted } = yield* select(LiveEventSelectors.getState);
  if (!(isCounted[id] ?? ids.includes(getLiveKey(id)))) {
    yield* put(LiveEventActions.incrementCount(id));
  }
  if (shouldUpdateContent) yield* put(LiveEventActions.addedEvent({ ...content, id }));
}

function* handleLiveEventRemove({
  payload: { content, shouldUpdateContent },
}: ReturnType<typeof LiveEventActions.removeEvent>) {
  const { id } = content;
  if (!id) return;
  const { ids, isCounted, paging } = yield* select(LiveEventSelectors.getState);
  if (shouldUpdateContent) yield* put(LiveEventActions.removedEvent(id));
  // An event that is not listed may be on a later page. After an absence, the channel also repeats the
  // end of events that a new, complete list lacks.
  if (isCounted[id] ?? (ids.includes(getLiveKey(id)) || paging.moreDataAvailable)) {
    yield* put(LiveEventActions.decrementCount(id));
  }
}
