import type { GolfPlayerScorecard } from '@/api/golf';

export interface GolfScorecardState {
  /** Keyed by "<tournamentId>_<playerId>". */
  data: Record<string, GolfPlayerScorecard>;
  isFetching: boolean;
  error: boolean;
  /** The player whose leaderboard row is expanded. */
  selectedPlayerExid: string | null;
}
