import type { PagingInfo } from '@/api/contentModel';
import type { FootballFixture } from '@/api/football';

export interface FootballFixtureState {
  ids: string[];
  data: Record<string, FootballFixture & { upNext?: boolean }>;
  error: boolean;
  isFetching: boolean;
  isFetchingNext: boolean;
  canFetchMore: boolean;
  lastSeen?: PagingInfo['lastSeen'];
}
