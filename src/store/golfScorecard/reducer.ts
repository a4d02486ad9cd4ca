import type { GolfScorecardState } from './types';

export const golfScorecardInitialState: GolfScorecardState = {
  data: {},
  isFetching: false,
  error: false,
  selectedPlayerExid: null,
};

export const golfScorecardReducer = (state = golfScorecardInitialState) => state;
