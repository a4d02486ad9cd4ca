import type { NumberedPage, PagingInfo } from '@/api/contentModel';

export const pagingInitialState: PagingInfo = { lastSeen: null, moreDataAvailable: false };

/** Converts page-number paging to the `PagingInfo` that cursor-paged lists use. */
export const transformV2PaginationToV4 = ({ page, totalPages = 0 }: NumberedPage): PagingInfo => ({
  page,
  moreDataAvailable: page !== undefined && page < totalPages,
  lastSeen: null,
});
