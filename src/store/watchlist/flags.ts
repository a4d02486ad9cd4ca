/*
 * Maps the request and success actions of the changing operations to the flag they switch on or
 * off. The reducer merges the entry for an action into the state and clears the error with it.
 */
import { WatchlistActionTypes as Types, type WatchlistAction } from './actions';
import type { WatchlistFlags } from './types';

/**
 * Serves as the initial state and as the reset after an error, so a new flag must be added here as
 * well.
 */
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

/** Those of the requests for pages follow the status of their list. */
export const flagsByAction: Partial<Record<WatchlistAction['type'], Partial<WatchlistFlags>>> = {
  [Types.ADD_VOD_REQUEST]: { isAdding: true },
  [Types.ADD_VOD_SUCCESS]: { isAdding: false },
  [Types.CREATE_REQUEST]: { isCreating: true },
  [Types.CREATE_SUCCESS]: { isCreating: false },
  [Types.DELETE_REQUEST]: { isDeleting: true },
  [Types.DELETE_SUCCESS]: { isDeleting: false },
  [Types.REMOVE_VOD_REQUEST]: { isRemovingVod: true },
  [Types.REMOVE_VOD_SUCCESS]: { isRemovingVod: false },
  [Types.RENAME_REQUEST]: { isRenaming: true },
  [Types.RENAME_SUCCESS]: { isRenaming: false },
  [Types.REORDER_REQUEST]: { isReordering: true },
  [Types.REORDER_SUCCESS]: { isReordering: false },
  [Types.SAVE_REQUEST]: { isSaving: true },
  [Types.SAVE_SUCCESS]: { isSaving: false },
};
