/*
 * Describes the plays kept per game, with one paging record and one set of flags for all games.
 */
import type { BasketballPlayByPlayAction } from '@/api/basketball';
import type { PagingInfo } from '@/api/contentModel';

export interface BasketballPlayByPlayState {
  /** By game id. */
  data: Record<string, BasketballPlayByPlayAction[]>;
  paging: PagingInfo;
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
}
