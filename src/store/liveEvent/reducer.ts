import { pagingInitialState } from '../paging';
import type { LiveEventState } from './types';

export const liveEventInitialState: LiveEventState = {
  ids: [],
  totalResults: 0,
  isFetching: true,
  isFetchingNext: false,
  error: false,
  paging: pagingInitialState,
};

export const liveEventReducer = (state = liveEventInitialState) => state;
