/*
 * Exports the football screens and, as a side effect of being imported, starts the sagas for live
 * statistics, standings, fixtures and results, so that they run before a screen dispatches its
 * first request.
 */
import { startWatchers } from '@/store';
import { footballFixtureSagas } from '@/store/footballFixture/watchers';
import { footballLiveStatSagas } from '@/store/footballLiveStat/watchers';
import { footballResultSagas } from '@/store/footballResult/watchers';
import { footballStandingSagas } from '@/store/footballStanding/watchers';

export { FootballMatches } from './FootballMatches';
export { LeagueTableScreen } from './LeagueTableScreen';
export { MatchTrackSelection } from './MatchTrackSelection';

startWatchers(
  footballLiveStatSagas,
  footballStandingSagas,
  footballFixtureSagas,
  footballResultSagas,
);
