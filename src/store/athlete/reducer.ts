import type { AthleteState } from './types';

export const athleteInitialState: AthleteState = {
  ids: [],
  data: {},
  canFetchMore: false,
  lastSeen: 0,
  isFetching: false,
  isFetchingNext: false,
  isFetchingNextVideos: false,
  error: false,
  selectedAthlete: {},
};

export const athleteReducer = (state = athleteInitialState) => state;
