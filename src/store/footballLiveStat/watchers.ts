import { call, put, select } from 'typed-redux-saga';
import type { FootballMatchStatsResponse } from '@/api/football';
import { onEvery, onThrottled } from '@/store/effects';
import { FootballLiveScoreActions } from '@/store/footballLiveScore/actions';
import { FootballStandingActions } from '@/store/footballStanding/actions';
import type { MatchStandings } from '@/store/footballStanding/types';
import { lazyModule } from '@/utils/lazyModule';
import { FootballLiveStatActions, FootballLiveStatActionTypes } from './actions';
import { FootballLiveStatSelectors } from './selectors';
import { FootballLiveStatUtils } from './utils';

/** These watchers start with the video screen, and most videos are not football matches. */
const footballApi = lazyModule(() => import('@/api/football'));

/** A feed that sends 0 for "unchanged" makes each of its messages look like a correction. */
const CORRECTION_INTERVAL = 60_000;

export function* footballLiveStatSagas() {
  const { FETCH_REQUEST, REFRESH_REQUEST, CORRECTION_REQUEST, ON_LIVE_MESSAGE } =
    FootballLiveStatActionTypes;
  yield onEvery([FETCH_REQUEST, REFRESH_REQUEST], handleFootballLiveStatFetchRequest);
  yield onEvery(ON_LIVE_MESSAGE, handleFootballLiveStatOnLiveUpdate);
  yield onThrottled(CORRECTION_INTERVAL)(CORRECTION_REQUEST, handleCorrectionRequest);
}

function* handleFootballLiveStatFetchRequest({
  payload: { matchId },
}: ReturnType<(typeof FootballLiveStatActions)['fetchRequest' | 'refreshRequest']>) {
  try {
    const { FootballLiveStatApi } = yield* call(footballApi.load);
    const data = yield* call(FootballLiveStatApi.get, matchId);
    yield* put(FootballLiveStatActions.fetchSuccess({ matchId, data }));
    // Also without tables, so that those of another match of the competition are not shown.
    if (data.standings?.length || data.competition?.competitionRef) {
      yield* put(FootballStandingActions.fetchSingleMatchSuccess(getMatchStandings(data)));
    }
    if (data.liveScores) yield* put(FootballLiveScoreActions.fetchSuccess(data.liveScores));
  } catch {
    yield* put(FootballLiveStatActions.fetchFailure());
  }
}

function* handleCorrectionRequest({
  payload,
}: ReturnType<typeof FootballLiveStatActions.correctionRequest>) {
  // A request that has waited may belong to a user who has logged out.
  const match = yield* select(FootballLiveStatSelectors.getStoredMatch, payload.matchId);
  if (match) yield* put(FootballLiveStatActions.refreshRequest(payload));
}

/** Throws unless every table has the competition and the round that make up its id. */
function getMatchStandings({
  competition,
  standings = [],
}: FootballMatchStatsResponse): MatchStandings {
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
  if (FootballLiveStatUtils.isLiveTeamStandingUpdate(message)) {
    yield* put(FootballStandingActions.updateTeam(message.teamStanding));
    return;
  }
  if (FootballLiveStatUtils.isLiveLiveScoreUpdate(message)) {
    yield* put(FootballLiveScoreActions.updateMatch(message.liveScores));
    return;
  }
  const match = yield* select(FootballLiveStatSelectors.getStoredMatch, matchId);
  if (!match) {
    yield* put(FootballLiveStatActions.fetchFailure());
    return;
  }
  yield* put(FootballLiveStatActions.liveUpdate({ matchId, data: message }));
  if (FootballLiveStatUtils.isCorrection(message, match)) {
    yield* put(FootballLiveStatActions.correctionRequest({ matchId }));
  }
}
