import { pagingInitialState } from '../paging';
import type { UpcomingState } from './types';

export const upcomingInitialState: UpcomingState = {
  ids: [],
  isFetching: true,
  error: false,
  paging: { ...pagingInitialState, page: 0 },
};

export const upcomingReducer = (state = upcomingInitialState) => state;
