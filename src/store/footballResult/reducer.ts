import type { FootballResultState } from './types';

export const resultsInitialState: FootballResultState = {
  ids: [],
  data: {},
  error: false,
  isFetching: false,
  isFetchingNext: false,
  canFetchMore: false,
};

export const footballResultReducer = (state = resultsInitialState) => state;
