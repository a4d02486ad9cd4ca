import type { FootballStandingState } from './types';

const initialState: FootballStandingState = {
  isFetching: false,
  error: false,
  standings: {},
  teamStandings: {},
  ids: [],
  matchStandingIds: [],
};

export const footballStandingReducer = (state = initialState) => state;
