import type { FootballFixtureState } from './types';

export const fixturesInitialState: FootballFixtureState = {
  ids: [],
  data: {},
  error: false,
  isFetching: false,
  isFetchingNext: false,
  canFetchMore: false,
};

export const footballFixtureReducer = (state = fixturesInitialState) => state;
