/*
 * Fetches the requested news item and reports the content or a failure.
 */
import { call, put } from 'typed-redux-saga';
import { NewsItemApi } from '@/api/newsItem';
import { onLatest } from '@/store/effects';
import { NewsItemActions, NewsItemActionTypes } from './slice';

export function* newsItemSagas() {
  // The slice has room for one item, so only the latest request matters.
  yield onLatest(NewsItemActionTypes.FETCH_REQUEST, handleFetchNewsItemRequest);
}

function* handleFetchNewsItemRequest({ payload }: ReturnType<typeof NewsItemActions.fetchRequest>) {
  try {
    const content = yield* call(NewsItemApi.get, payload);
    // The content is enough, as the reducer stored the request when it was made.
    yield* put(NewsItemActions.fetchSuccess({ content }));
  } catch {
    yield* put(NewsItemActions.fetchFailure());
  }
}
