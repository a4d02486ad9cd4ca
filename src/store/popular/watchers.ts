import { call, put } from 'typed-redux-saga';
import { getPopular, getPopularEvents, getPopularVods, PopularTypes } from '@/api/popular';
import { onPages } from '@/store/effects';
import { PopularActions, PopularActionTypes } from './actions';

export function* popularSagas() {
  yield onPages(
    [PopularActionTypes.FETCH_REQUEST, handleFetchPopularRequest],
    [PopularActionTypes.FETCH_NEXT_PAGE_REQUEST, handleFetchPopularNextPageRequest],
    // The first pages of both lists come together.
    action => ('payload' in action ? action.payload.bucketId : undefined),
  );
}

function* handleFetchPopularRequest() {
  try {
    yield* put(PopularActions.fetchPopularSuccess(yield* call(getPopular)));
  } catch {
    yield* put(PopularActions.fetchPopularFailure());
  }
}

function* handleFetchPopularNextPageRequest({
  payload,
}: ReturnType<typeof PopularActions.fetchPopularNextPageRequest>) {
  const { bucketId } = payload;
  const getPage = bucketId === PopularTypes.POPULAR_EVENTS ? getPopularEvents : getPopularVods;
  try {
    const page = yield* call(getPage, payload);
    yield* put(PopularActions.fetchPopularNextPageSuccess({ ...page, bucketId }));
  } catch {
    yield* put(PopularActions.fetchPopularFailure(bucketId));
  }
}
