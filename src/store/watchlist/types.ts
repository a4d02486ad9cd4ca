import type { ContentId, PagingInfo } from '@/api/contentModel';
import type { WatchlistData } from '@/api/watchlist';
import type { ListStatuses } from '@/store/paging';

/** A watchlist whose videos are item keys. */
export type StoredWatchlist = WatchlistData<string>;

export interface WatchlistError {
  status?: number;
  messages?: string[];
  watchlistExternalId?: number;
  /** The key in `statuses` of the list whose page could not be fetched. */
  list?: ContentId;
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

/** The key of the list of watchlists. */
export const COLLECTION = 'collection';

export interface WatchlistState extends WatchlistFlags {
  /** The status of the collection, and that of each watchlist's videos by id. */
  statuses: ListStatuses;
  error?: WatchlistError;
  pagingInfo: PagingInfo;
  ids: number[];
  data: Record<ContentId, StoredWatchlist>;
}
