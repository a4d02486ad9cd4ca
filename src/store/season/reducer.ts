import type { SeasonState } from './types';

export const seasonInitialState: SeasonState = {
  isFetching: false,
  isFetchingNext: false,
  error: false,
  data: {},
  ids: [],
};

export const seasonReducer = (state = seasonInitialState) => state;
