import type { GolfScorecardState } from './types';

const initialState: GolfScorecardState = {
  data: {},
  isFetching: false,
  error: false,
  selectedPlayerExid: null,
};

export const golfScorecardReducer = (state = initialState) => state;
