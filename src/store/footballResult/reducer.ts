import type { FootballResultState } from './types';

const initialState: FootballResultState = {
  ids: [],
  data: {},
  error: false,
  isFetching: false,
  isFetchingNext: false,
  canFetchMore: false,
};

export const footballResultReducer = (state = initialState) => state;
