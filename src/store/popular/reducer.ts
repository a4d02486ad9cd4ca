import { pagingInitialState } from '../paging';
import type { PopularList, PopularState } from './types';

const listInitialState: PopularList = {
  ids: [],
  isFetching: true,
  isFetchingNext: false,
  error: false,
  paging: { ...pagingInitialState, page: 0 },
};

export const popularInitialState: PopularState = {
  popularEvents: listInitialState,
  popularVods: listInitialState,
};

export const popularReducer = (state = popularInitialState) => state;
