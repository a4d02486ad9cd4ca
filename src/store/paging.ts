import type { NumberedPage, PagingInfo } from '@/api/contentModel';

/** Before the first answer: no cursor, and nothing known to follow. */
export const pagingInitialState: PagingInfo = { lastSeen: null, moreDataAvailable: false };

/** Turns the paging of a list that the backend pages by number into that of all others. */
export const transformV2PaginationToV4 = ({ page, totalPages = 0 }: NumberedPage): PagingInfo => ({
  page,
  moreDataAvailable: page !== undefined && page < totalPages,
  lastSeen: null,
});
