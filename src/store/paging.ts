import type { ContentId, NumberedPage, PagingInfo } from '@/api/contentModel';

export const pagingInitialState: PagingInfo = { lastSeen: null, moreDataAvailable: false };

/** Converts page-number paging to the `PagingInfo` that cursor-paged lists use. */
export const transformV2PaginationToV4 = ({ page, totalPages = 0 }: NumberedPage): PagingInfo => ({
  page,
  moreDataAvailable: page !== undefined && page < totalPages,
  lastSeen: null,
});

/** What a paged list is doing. `onPages` runs its requests by the same rules. */
export interface ListStatus {
  /** The first page or a refresh is loading. */
  isFetching: boolean;
  isFetchingNext: boolean;
  /** The last request failed. */
  error: boolean;
  /** The last request failed, and was for a next page. */
  hasNextPageFailed: boolean;
}

export const idleList: ListStatus = {
  isFetching: false,
  isFetchingNext: false,
  error: false,
  hasNextPageFailed: false,
};

/** A first page replaces the list, so a pending next page is dropped. */
export const requestFirstPage = <State extends Partial<ListStatus>>(state: State): State => ({
  ...state,
  ...idleList,
  isFetching: true,
});

/** Ignored while a first page is loading, which will change the cursor. */
export const requestNextPage = <State extends Partial<ListStatus>>(state: State): State =>
  state.isFetching ? state : { ...state, ...idleList, isFetchingNext: true };

export const receivePage = <State extends ListStatus>(state: State): State => ({
  ...state,
  ...idleList,
});

export const failPage = <State extends ListStatus>(state: State): State => ({
  ...state,
  ...idleList,
  error: true,
  hasNextPageFailed: state.isFetchingNext,
});

/**
 * Returns the keys of a refreshed list. If its first page has not changed, the further pages stay on
 * screen, and are requested again as the user scrolls on, because they may have changed.
 */
export const keepFurtherPages = (
  firstPage: string[],
  paging: PagingInfo | undefined,
  stored: string[] = [],
) =>
  paging?.moreDataAvailable && firstPage.every((key, index) => key === stored[index])
    ? stored
    : firstPage;

/** For a slice that keeps several lists by id. A list has no status until it is requested. */
export type ListStatuses = Partial<Record<ContentId, ListStatus>>;

export const updateStatus = (
  statuses: ListStatuses,
  id: ContentId,
  update: (status: ListStatus) => ListStatus,
): ListStatuses => ({ ...statuses, [id]: update(statuses[id] ?? idleList) });
