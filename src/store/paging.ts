import type { PagingInfo } from '../api/contentModel';

/** Before the first answer: no cursor, and nothing known to follow. */
export const pagingInitialState: PagingInfo = { lastSeen: null, moreDataAvailable: false };
