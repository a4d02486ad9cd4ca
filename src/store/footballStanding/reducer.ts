import type { FootballStandingState } from './types';

export const footballStandingInitialState: FootballStandingState = {
  isFetching: false,
  error: false,
  standings: {},
  teamStandings: {},
  ids: [],
  matchStandingIds: [],
};

export const footballStandingReducer = (state = footballStandingInitialState) => state;
