import type { PagingInfo } from '@/api/contentModel';
import type { GolfLeaderboardParams, GolfLeaderboardPlayer } from '@/api/golf';
import type { ListStatus } from '@/store/paging';

/** The key of the feed's current tournament. */
export const DEFAULT_GOLF_LEADERBOARD_EXID = 'DEFAULT';

export interface GolfPlayers {
  /** By player id. Its key order breaks ties in `rankOrder`. */
  data: Record<string, GolfLeaderboardPlayer>;
  ids: string[];
}

export interface GolfLeaderboardState extends GolfPlayers, ListStatus {
  paging: PagingInfo;
}

/** By tournament id or the default key. An entry that a live update created has only players. */
export type GolfLeaderboardsState = Record<string, GolfPlayers & Partial<GolfLeaderboardState>>;

export interface GolfLeaderboardRequest extends GolfLeaderboardParams {
  emptyExistingPlayers?: boolean;
  /** The tournament's external id. */
  id?: string;
}
