import type { PagingInfo } from '@/api/contentModel';
import type { GolfLeaderboardPlayer } from '@/api/golf';

export interface GolfLeaderboardState {
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  /** By player id. */
  data: Record<string, GolfLeaderboardPlayer>;
  ids: string[];
  paging: PagingInfo;
}

/** By leaderboard key. */
export type GolfLeaderboardsState = Record<string, GolfLeaderboardState>;
