import type { FootballFixtureState } from './types';

const initialState: FootballFixtureState = {
  ids: [],
  data: {},
  error: false,
  isFetching: false,
  isFetchingNext: false,
  canFetchMore: false,
};

export const footballFixtureReducer = (state = initialState) => state;
