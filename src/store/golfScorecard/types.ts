import type { GolfPlayerScorecard } from '@/api/golf';

export interface GolfScorecardState {
  /** By the tournament's id and the player's, joined by "_". */
  data: Record<string, GolfPlayerScorecard>;
  isFetching: boolean;
  error: boolean;
  /** Whose row is open in the leaderboards. */
  selectedPlayerExid: string | null;
}
