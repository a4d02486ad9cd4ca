import type { ContentId, PagingInfo } from '@/api/contentModel';
import type { WatchlistData } from '@/api/watchlist';

/** A watchlist whose videos are item keys. */
export type StoredWatchlist = WatchlistData<string>;

export interface WatchlistError {
  status?: number;
  messages?: string[];
  watchlistExternalId?: number;
}

/** One flag per operation, shared by all watchlists. */
export interface WatchlistFlags {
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
}

export interface WatchlistState extends WatchlistFlags {
  error?: WatchlistError;
  pagingInfo: PagingInfo;
  ids: number[];
  data: Record<ContentId, StoredWatchlist>;
}
