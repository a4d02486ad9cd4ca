import { pagingInitialState } from '@/store/paging';
import type { GolfLeaderboardState, GolfLeaderboardsState } from './types';

export const initialGolfLeaderboardState: GolfLeaderboardState = {
  isFetching: true,
  isFetchingNext: false,
  error: false,
  data: {},
  ids: [],
  paging: pagingInitialState,
};

export const golfLeaderboardReducer = (state: GolfLeaderboardsState = {}) => state;
