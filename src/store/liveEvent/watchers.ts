import { put, select } from 'typed-redux-saga';
import { LiveEventApi } from '@/api/liveEvent';
import { onEvery, onPageRequests } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { LiveEventActions, LiveEventActionTypes } from './actions';
import { isListed } from './reducer';
import { LiveEventSelectors } from './selectors';

export function* liveEventSagas() {
  const { ADD_EVENT, REMOVE_EVENT } = LiveEventActionTypes;
  // Responses do not lack new events, which are reported some time after their start.
  yield onPageRequests(LiveEventActionTypes, LiveEventActions, LiveEventApi.get, worker =>
    withLiveUpdates(REMOVE_EVENT, worker),
  );
  yield onEvery(ADD_EVENT, handleLiveEventAdd);
  yield onEvery(REMOVE_EVENT, handleLiveEventRemove);
}

function* handleLiveEventAdd({
  payload: { content, shouldUpdateContent },
}: ReturnType<typeof LiveEventActions.addEvent>) {
  const { id } = content;
  if (!id) return;
  const list = yield* select(LiveEventSelectors.getState);
  if (!(list.isCounted[id] ?? isListed(list, id))) {
    yield* put(LiveEventActions.incrementCount(id));
  }
  if (shouldUpdateContent) yield* put(LiveEventActions.addedEvent({ ...content, id }));
}

function* handleLiveEventRemove({
  payload: { content, shouldUpdateContent },
}: ReturnType<typeof LiveEventActions.removeEvent>) {
  const { id } = content;
  if (!id) return;
  const list = yield* select(LiveEventSelectors.getState);
  if (shouldUpdateContent) yield* put(LiveEventActions.removedEvent(id));
  // An event that is not listed may be on a later page. After an absence, the channel also repeats the
  // end of events that a new, complete list lacks.
  if (list.isCounted[id] ?? (isListed(list, id) || list.paging.moreDataAvailable)) {
    yield* put(LiveEventActions.decrementCount(id));
  }
}
