/*
 * Holds the news item slice: state, actions, reducer and selectors. A request is recorded as soon
 * as it is made, while the data changes only on success. The previous item can therefore stay on
 * screen during a fetch and after a failure.
 */
import type { NewsItem, NewsItemRequest } from '@/api/newsItem';
import { type ActionOf, createAction } from '@/store/createAction';
import type { RootState } from '@/store/slices';

export interface NewsItemState {
  /** The last fetched item, kept while the next one loads. */
  data: Partial<NewsItem>;
  /** The latest request. */
  request?: NewsItemRequest;
  /**
   * Data may be filled while this is true, since it then still holds the previous item.
   */
  isFetching: boolean;
  /**
   * Refers to the latest request and says nothing about the data, which may come from an earlier
   * success.
   */
  error: boolean;
}

export const NewsItemActionTypes = {
  FETCH_REQUEST: '[NewsItem] FETCH_REQUEST',
  FETCH_SUCCESS: '[NewsItem] FETCH_SUCCESS',
  FETCH_FAILURE: '[NewsItem] FETCH_FAILURE',
} as const;

export const NewsItemActions = {
  fetchRequest: (request: NewsItemRequest) =>
    createAction(NewsItemActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (response: { content: Partial<NewsItem> }) =>
    createAction(NewsItemActionTypes.FETCH_SUCCESS, response),
  fetchFailure: () => createAction(NewsItemActionTypes.FETCH_FAILURE),
};
export type NewsItemAction = ActionOf<typeof NewsItemActions>;

const initialState: NewsItemState = { data: {}, isFetching: false, error: false };

export function newsItemReducer(state = initialState, action: NewsItemAction): NewsItemState {
  switch (action.type) {
    case NewsItemActionTypes.FETCH_REQUEST:
      // From here until a success, request and data can belong to different items, so don't use
      // request to identify the data while isFetching or error is set.
      return { ...state, request: action.payload, isFetching: true, error: false };
    case NewsItemActionTypes.FETCH_SUCCESS:
      return { ...state, data: action.payload.content, isFetching: false, error: false };
    case NewsItemActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}

const getState = (state: RootState) => state.newsItem;
const getData = (state: RootState) => getState(state).data;

export const NewsItemSelectors = {
  makeGetState: () => getState,
  makeGetData: () => getData,
};
