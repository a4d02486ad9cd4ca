import type { SearchState } from './types';

export const searchInitialState: SearchState = {
  query: '',
  results: [],
  isFetching: false,
  isFetchingNext: false,
  error: false,
};

export const searchReducer = (state = searchInitialState) => state;
