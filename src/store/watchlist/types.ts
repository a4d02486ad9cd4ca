import type { PagingInfo } from '../../api/contentModel';
import type { WatchlistData } from '../../api/watchlist';

export interface WatchlistError {
  status?: number;
  messages?: string[];
  watchlistExternalId?: number;
}

export interface WatchlistState {
  error?: WatchlistError;
  isAdding: boolean;
  isCreating: boolean;
  isDeleting: boolean;
  isFetching: boolean;
  isFetchingNext: boolean;
  isFetchingNextVods: boolean;
  isFetchingById: boolean;
  isRemovingVod: boolean;
  isRenaming: boolean;
  isReordering: boolean;
  isSaving: boolean;
  pagingInfo: PagingInfo;
  ids: number[];
  /** Videos are held as item keys. */
  data: Record<number, WatchlistData<string>>;
}
