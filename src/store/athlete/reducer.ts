import type { AthleteState } from './types';

const initialState: AthleteState = {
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

export const athleteReducer = (state = initialState) => state;
