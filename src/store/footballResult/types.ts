import type { PagingInfo } from '@/api/contentModel';
import type { FootballResult } from '@/api/football';

export interface FootballResultState {
  ids: string[];
  data: Record<string, FootballResult>;
  error: boolean;
  isFetching: boolean;
  isFetchingNext: boolean;
  canFetchMore: boolean;
  lastSeen?: PagingInfo['lastSeen'];
}
