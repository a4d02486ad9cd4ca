/*
 * Loads a match on request and spreads the response over three slices: the match itself, its
 * standings and the live scores. Live messages take a separate path, in which table rows and live
 * scores go straight to their own slices and the rest updates the stored match.
 */
import { call, put, select } from 'typed-redux-saga';
import type { FootballMatchStatsResponse } from '@/api/football';
import { isNotFound } from '@/services/http';
import { onEvery } from '@/store/effects';
import { FootballLiveScoreActions } from '@/store/footballLiveScore/actions';
import { FootballStandingActions } from '@/store/footballStanding/actions';
import type { MatchStandings } from '@/store/footballStanding/types';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { lazyModule } from '@/utils/lazyModule';
import { FootballLiveStatActions, FootballLiveStatActionTypes } from './actions';
import { FootballLiveStatUtils } from './populateTeam';
import { FootballLiveStatSelectors } from './selectors';

/** These watchers start with the video screen, and most videos are not football matches. */
const footballApi = lazyModule(() => import('@/api/football'));

export function* footballLiveStatSagas() {
  const { FETCH_REQUEST, REFRESH_REQUEST, ON_LIVE_MESSAGE } = FootballLiveStatActionTypes;
  // Fetch and refresh share one handler; they differ in what the reducer does with the loading
  // flag.
  yield onEvery(
    [FETCH_REQUEST, REFRESH_REQUEST],
    withLiveUpdates(ON_LIVE_MESSAGE, handleFootballLiveStatFetchRequest),
  );
  yield onEvery(ON_LIVE_MESSAGE, handleFootballLiveStatOnLiveUpdate);
}

function* handleFootballLiveStatFetchRequest({
  payload: { matchId },
}: ReturnType<(typeof FootballLiveStatActions)['fetchRequest' | 'refreshRequest']>) {
  try {
    // Loading the module happens inside the try, so a failed load ends as a fetch failure too.
    const { FootballLiveStatApi } = yield* call(footballApi.load);
    const data = yield* call(FootballLiveStatApi.get, matchId);
    // Stored before the tables are examined: if `getMatchStandings` throws, the match remains
    // available and the error is set on top.
    yield* put(FootballLiveStatActions.fetchSuccess({ matchId, data }));
    // Also without tables, so that those of another match of the competition are not shown.
    if (data.standings?.length || data.competition?.competitionRef) {
      yield* put(FootballStandingActions.fetchSingleMatchSuccess(getMatchStandings(data)));
    }
    // Selected after the response, since another match may have been requested in the meantime.
    // Ids can be numbers or strings, hence the comparison as strings.
    const { latestId } = yield* select(FootballLiveStatSelectors.getState);
    if (data.liveScores && String(latestId) === String(matchId)) {
      yield* put(FootballLiveScoreActions.fetchSuccess(data.liveScores));
    }
  } catch (error) {
    const failure = { matchId, isNotFound: isNotFound(error) };
    yield* put(FootballLiveStatActions.fetchFailure(failure));
  }
}

/** Throws unless every table has the competition and the round that make up its id. */
function getMatchStandings({
  competition,
  standings = [],
}: FootballMatchStatsResponse): MatchStandings {
  // Reached when there are tables but no competition. The error is caught by the fetch handler,
  // which then skips the live scores as well.
  if (!competition?.competitionRef) throw new Error('The match has no competition');
  return {
    competition,
    standings: standings.map(({ roundId, teamStandings }) => {
      if (roundId === undefined) throw new Error('A table has no round');
      return { roundId, teamStandings };
    }),
  };
}

function* handleFootballLiveStatOnLiveUpdate({
  payload: { matchId, message },
}: ReturnType<typeof FootballLiveStatActions.onLiveMessage>) {
  // These two kinds return early because they do not need a stored match, and without one the code
  // below would report a failure.
  if (FootballLiveStatUtils.isLiveTeamStandingUpdate(message)) {
    yield* put(FootballStandingActions.updateTeam(message.teamStanding));
    return;
  }
  if (FootballLiveStatUtils.isLiveLiveScoreUpdate(message)) {
    yield* put(FootballLiveScoreActions.updateMatch(message.liveScores));
    return;
  }
  // Looked up before the update, because the reducer ignores a message for an unknown match. The
  // failure without a payload makes that visible and leaves the stored data alone.
  const match = yield* select(FootballLiveStatSelectors.getStoredMatch, matchId);
  yield* put(
    match
      ? FootballLiveStatActions.liveUpdate({ matchId, data: message })
      : FootballLiveStatActions.fetchFailure(),
  );
}
