import { call, put, select } from 'typed-redux-saga';
import { getLiveKey } from '@/api/contentModel';
import { LiveEventApi } from '@/api/liveEvent';
import { onEvery, onLatest } from '@/store/effects';
import { LiveEventActions, LiveEventActionTypes } from './actions';
import { LiveEventSelectors } from './selectors';

const { FETCH_REQUEST, FETCH_NEXT_PAGE_REQUEST, ADD_EVENT, REMOVE_EVENT } = LiveEventActionTypes;

export function* liveEventSagas() {
  // A refresh cancels a pending next page, which would leave a gap after the new first page.
  yield onLatest([FETCH_REQUEST, FETCH_NEXT_PAGE_REQUEST], handleFetchLiveEventRequest);
  yield onEvery(ADD_EVENT, handleLiveEventAdd);
  yield onEvery(REMOVE_EVENT, handleLiveEventRemove);
}

function* handleFetchLiveEventRequest({
  type,
  payload,
}: ReturnType<(typeof LiveEventActions)['fetchRequest' | 'fetchNextPageRequest']>) {
  const { fetchSuccess, fetchNextPageSuccess, fetchFailure } = LiveEventActions;
  try {
    const page = yield* call(LiveEventApi.get, payload);
    yield* put(type === FETCH_REQUEST ? fetchSuccess(page) : fetchNextPageSuccess(page));
  } catch {
    yield* put(fetchFailure());
  }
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
