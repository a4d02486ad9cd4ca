import { type WatchlistAction, WatchlistActionTypes } from './actions';
import type { WatchlistFlags } from './types';

export const idleFlags: WatchlistFlags = {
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
};

export const flagsByAction: Partial<Record<WatchlistAction['type'], Partial<WatchlistFlags>>> = {
  [WatchlistActionTypes.ADD_VOD_REQUEST]: { isAdding: true },
  [WatchlistActionTypes.ADD_VOD_SUCCESS]: { isAdding: false },
  [WatchlistActionTypes.CREATE_REQUEST]: { isCreating: true },
  [WatchlistActionTypes.CREATE_SUCCESS]: { isCreating: false },
  [WatchlistActionTypes.DELETE_REQUEST]: { isDeleting: true },
  [WatchlistActionTypes.DELETE_SUCCESS]: { isDeleting: false },
  [WatchlistActionTypes.FETCH_REQUEST]: { isFetching: true },
  [WatchlistActionTypes.FETCH_SUCCESS]: { isFetching: false, isFetchingNext: false },
  [WatchlistActionTypes.FETCH_NEXT_REQUEST]: { isFetchingNext: true },
  [WatchlistActionTypes.FETCH_NEXT_SUCCESS]: { isFetchingNext: false },
  [WatchlistActionTypes.FETCH_NEXT_VODS_REQUEST]: { isFetchingNextVods: true },
  [WatchlistActionTypes.FETCH_NEXT_VODS_SUCCESS]: { isFetchingNextVods: false },
  [WatchlistActionTypes.FETCH_BY_ID_REQUEST]: { isFetchingById: true },
  [WatchlistActionTypes.FETCH_BY_ID_SUCCESS]: { isFetchingById: false, isFetchingNextVods: false },
  [WatchlistActionTypes.REMOVE_VOD_REQUEST]: { isRemovingVod: true },
  [WatchlistActionTypes.REMOVE_VOD_SUCCESS]: { isRemovingVod: false },
  [WatchlistActionTypes.RENAME_REQUEST]: { isRenaming: true },
  [WatchlistActionTypes.RENAME_SUCCESS]: { isRenaming: false },
  [WatchlistActionTypes.REORDER_REQUEST]: { isReordering: true },
  [WatchlistActionTypes.REORDER_SUCCESS]: { isReordering: false },
  [WatchlistActionTypes.SAVE_REQUEST]: { isSaving: true },
  [WatchlistActionTypes.SAVE_SUCCESS]: { isSaving: false },
};
