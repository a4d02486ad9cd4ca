/*
 * Loads leaderboard pages when a request action arrives. One pair of workers serves the current
 * tournament and another serves a tournament chosen by id, all built by createWorker. A worker
 * calls the API and puts a success or failure action with the key under which the reducer keeps
 * the entry.
 */
import type { Action } from 'redux';
import { call, put } from 'typed-redux-saga';
import { GolfLeaderboardApi } from '@/api/golf';
import { onPages } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { GolfLeaderboardActions as Actions, GolfLeaderboardActionTypes as Types } from './actions';
import { DEFAULT_GOLF_LEADERBOARD_EXID, type GolfLeaderboardRequest } from './types';

type Request = { type: string; payload?: GolfLeaderboardRequest };

/**
 * createWorker is a constant defined further down, so this saga may only be started once the
 * module has been evaluated.
 */
export function* golfLeaderboardSagas() {
  yield onPages(
    [Types.FETCH_REQUEST, createWorker(Actions.fetchSuccess, Actions.fetchFailure)],
    [Types.FETCH_NEXT_REQUEST, createWorker(Actions.fetchNextSuccess, Actions.fetchNextFailure)],
  );
  yield onPages(
    [Types.FETCH_BY_ID_REQUEST, createWorker(Actions.fetchByIdSuccess, Actions.fetchByIdFailure)],
    [
      Types.FETCH_NEXT_BY_ID_REQUEST,
      createWorker(Actions.fetchNextByIdSuccess, Actions.fetchNextByIdFailure),
    ],
    ({ payload }) => payload?.id,
  );
}

const LIVE_UPDATES = [Types.LIVE_PLAYER_UPDATE, Types.LIVE_PROBABILITY_UPDATE];

const createWorker = (
  succeed: (...page: Parameters<typeof Actions.fetchSuccess>) => Action,
  fail: (key: { id: string }) => Action,
) =>
  withLiveUpdates(LIVE_UPDATES, function* fetchPage({ payload = {} }: Request) {
    const { id: tournamentExid, ...params } = payload;
    const id = tournamentExid ?? DEFAULT_GOLF_LEADERBOARD_EXID;
    // The reducer has already handled the request by now, so this replaces the entry it prepared.
    // The initial state is also fetching, so the list still shows as loading.
    if (params.emptyExistingPlayers) yield* put(Actions.emptyLeaderboardPlayers(payload));
    try {
      // The yield* applies to the whole conditional, so whichever call is chosen gets run.
      const page = yield* tournamentExid
        ? call(GolfLeaderboardApi.getLeaderboardById, { ...params, tournamentExid })
        : call(GolfLeaderboardApi.getCurrentLeaderboard, params);
      // The id comes last so that it wins over any id in the page. The reducer stores the page
      // under it.
      yield* put(succeed({ ...page, id }));
    } catch {
      yield* put(fail({ id }));
    }
  });
