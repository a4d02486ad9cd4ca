/*
 * Stores the last fetched news item and the progress of the next fetch.
 */
import { type NewsItemAction, NewsItemActionTypes } from './actions';
import type { NewsItemState } from './types';

const initialState: NewsItemState = { data: {}, isFetching: false, error: false };

export function newsItemReducer(state = initialState, action: NewsItemAction): NewsItemState {
  switch (action.type) {
    case NewsItemActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case NewsItemActionTypes.FETCH_SUCCESS: {
      const { content, request } = action.payload;
      // Data and request change in the same step, so they always belong together. During a fetch
      // or after a failure both still describe the previous item.
      return { data: content, request, isFetching: false, error: false };
    }
    case NewsItemActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}
