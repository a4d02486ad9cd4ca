import { pagingInitialState } from '../paging';
import type { WatchlistState } from './types';

export const watchlistInitialState: WatchlistState = {
  isAdding: false,
  isCreating: false,
  isDeleting: false,
  isFetching: false,
  isFetchingNext: false,
  isFetchingNextVods: false,
  isFetchingById: false,
  isRemovingVod: false,
  isRenaming: false,
  isReordering: false,
  isSaving: false,
  pagingInfo: pagingInitialState,
  ids: [],
  data: {},
};

export const watchlistReducer = (state = watchlistInitialState) => state;
