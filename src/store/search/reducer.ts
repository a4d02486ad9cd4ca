import { union } from '@/store/lists';
import { failPage, idleList, requestFirstPage, requestNextPage } from '@/store/paging';
import { type SearchAction, SearchActionTypes } from './actions';
import { getQueryFromPayload } from './payload';
import type { SearchResult, SearchState } from './types';

const initialState: SearchState = { ...idleList, query: '', results: [] };

const withNextPage = (result: SearchResult, { label, data }: SearchResult): SearchResult =>
  result.label === label
    ? { label, data: { ...data, ids: union(result.data.ids, data.ids) } }
    : result;

export function searchReducer(state = initialState, action: SearchAction): SearchState {
  switch (action.type) {
    case SearchActionTypes.FETCH_SEARCH_REQUEST:
      return { ...requestFirstPage(state), query: getQueryFromPayload(action.payload) };
    case SearchActionTypes.FETCH_SEARCH_SUCCESS: {
      const { query, results } = action.payload;
      return { ...idleList, query, results };
    }
    case SearchActionTypes.FETCH_SEARCH_FAILURE:
      return { ...failPage(state), query: action.payload };

    case SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_REQUEST:
      return requestNextPage(state);
    case SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_SUCCESS: {
      const results = state.results.map(result => withNextPage(result, action.payload.result));
      return { ...state, ...idleList, results };
    }
    case SearchActionTypes.EMPTY:
      return initialState;
    default:
      return state;
  }
}
