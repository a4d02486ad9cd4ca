import type { PagingInfo } from '@/api/contentModel';

/** The state of the football fixtures and of the results. */
export interface PagedMatches<Match> {
  ids: string[];
  data: Record<string, Match>;
  error: boolean;
  isFetching: boolean;
  isFetchingNext: boolean;
  canFetchMore: boolean;
  lastSeen?: PagingInfo['lastSeen'];
}
