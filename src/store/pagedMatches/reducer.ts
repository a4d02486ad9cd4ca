/*
 * Builds a reducer for a list of matches that is loaded page by page, given the action types of a
 * slice and a function that merges a page into its state. Requests raise a flag, successes go
 * through that function, and failures leave ids and data as they were.
 */
import type { PagedMatchesAction, PagedMatchesActionTypes } from './actions';
import type { PagedMatches } from './types';

export const initialState: PagedMatches<never> = {
  ids: [],
  data: {},
  error: false,
  isFetching: false,
  isFetchingNext: false,
  canFetchMore: false,
};

export const createReducer =
  <Match, Page>(
    types: PagedMatchesActionTypes,
    normalizeData: (state: PagedMatches<Match>, page: Page, append: boolean) => PagedMatches<Match>,
  ) =>
  (
    state: PagedMatches<Match> = initialState,
    action: PagedMatchesAction<Page>,
  ): PagedMatches<Match> => {
    switch (action.type) {
      case types.FETCH_REQUEST:
        return { ...state, isFetching: true, error: false };
      case types.FETCH_SUCCESS:
        return {
          ...normalizeData(state, action.payload, false),
          isFetching: false,
          isFetchingNext: false,
          error: false,
        };
      // Both kinds of request share this failure type, so both flags have to be lowered here.
      case types.FETCH_FAILURE:
        return { ...state, isFetching: false, isFetchingNext: false, error: true };
      case types.FETCH_NEXT_PAGE_REQUEST:
        return { ...state, isFetchingNext: true, error: false };
      case types.FETCH_NEXT_PAGE_SUCCESS:
        return {
          ...normalizeData(state, action.payload, true),
          isFetchingNext: false,
          error: false,
        };
      default:
        return state;
    }
  };
