import { union } from '@/store/lists';
import { type SearchAction, SearchActionTypes } from './actions';
import { getQueryFromPayload } from './payload';
import type { SearchResult, SearchState } from './types';

const initialState: SearchState = {
  query: '',
  results: [],
  isFetching: false,
  isFetchingNext: false,
  error: false,
  nextPageError: false,
};

const NO_ERROR = { error: false, nextPageError: false };

const withNextPage = (result: SearchResult, { label, data }: SearchResult): SearchResult =>
  result.label === label
    ? { label, data: { ...data, ids: union(result.data.ids, data.ids) } }
    : result;

export function searchReducer(state = initialState, action: SearchAction): SearchState {
  switch (action.type) {
    case SearchActionTypes.FETCH_SEARCH_REQUEST: {
      const query = getQueryFromPayload(action.payload);
      // A pending next page of the previous search will be discarded, so its flag is cleared.
      return { ...state, query, isFetching: true, isFetchingNext: false, ...NO_ERROR };
    }
    case SearchActionTypes.FETCH_SEARCH_SUCCESS: {
      const { query, results } = action.payload;
      return { ...state, query, results, isFetching: false, ...NO_ERROR };
    }
    case SearchActionTypes.FETCH_SEARCH_FAILURE:
      return {
        ...state,
        query: action.payload,
        isFetching: false,
        isFetchingNext: false,
        error: true,
        nextPageError: state.isFetchingNext,
      };

    case SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_REQUEST:
      return { ...state, isFetchingNext: true, ...NO_ERROR };
    case SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_SUCCESS: {
      const results = state.results.map(result => withNextPage(result, action.payload.result));
      return { ...state, results, isFetchingNext: false, ...NO_ERROR };
    }
    case SearchActionTypes.EMPTY:
      return initialState;
    default:
      return state;
  }
}
