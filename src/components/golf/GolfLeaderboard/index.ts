/*
 * Exposes GolfLeaderboard and, when first imported, starts the leaderboard and scorecard sagas.
 */
import { startWatchers } from '@/store';
import { golfLeaderboardSagas } from '@/store/golfLeaderboard/watchers';
import { golfScorecardSagas } from '@/store/golfScorecard/watchers';

export { GolfLeaderboard } from './GolfLeaderboard';

startWatchers(golfLeaderboardSagas, golfScorecardSagas);
