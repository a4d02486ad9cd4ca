import { call, put, race, take } from 'typed-redux-saga';
import { GolfLeaderboardApi } from '@/api/golf';
import { onEvery } from '@/store/effects';
import { withLiveUpdates } from '@/store/withLiveUpdates';
import { GolfLeaderboardActions as Actions, GolfLeaderboardActionTypes as Types } from './actions';
import { DEFAULT_GOLF_LEADERBOARD_EXID, type GolfLeaderboardRequest } from './types';

export function* golfLeaderboardSagas() {
  const updates = [Types.LIVE_PLAYER_UPDATE, Types.LIVE_PROBABILITY_UPDATE];
  yield onEvery(Types.FETCH_REQUEST, withLiveUpdates(updates, handleFetchLeaderboard));
  yield onEvery(Types.FETCH_NEXT_REQUEST, withLiveUpdates(updates, handleFetchNextLeaderboard));
  yield onEvery(Types.FETCH_BY_ID_REQUEST, withLiveUpdates(updates, handleFetchLeaderboardById));
  yield onEvery(
    Types.FETCH_NEXT_BY_ID_REQUEST,
    withLiveUpdates(updates, handleFetchNextLeaderboardById),
  );
}

function* handleFetchLeaderboard({ payload = {} }: ReturnType<typeof Actions.fetch>) {
  if (payload.emptyExistingPlayers) yield* put(Actions.emptyLeaderboardPlayers(payload));
  yield* fetchPage(payload, Actions.fetchSuccess, Actions.fetchFailure);
}

function* handleFetchNextLeaderboard({ payload }: ReturnType<typeof Actions.fetchNext>) {
  yield* fetchPage(payload, Actions.fetchNextSuccess, Actions.fetchNextFailure);
}

function* handleFetchLeaderboardById({ payload }: ReturnType<typeof Actions.fetchById>) {
  if (payload.emptyExistingPlayers) yield* put(Actions.emptyLeaderboardPlayers(payload));
  yield* fetchPage(payload, Actions.fetchByIdSuccess, Actions.fetchByIdFailure);
}

function* handleFetchNextLeaderboardById({ payload }: ReturnType<typeof Actions.fetchNextById>) {
  yield* fetchPage(payload, Actions.fetchNextByIdSuccess, Actions.fetchNextByIdFailure);
}

const emptying =
  (tournamentExid?: string) =>
  ({ type, payload }: { type: string; payload?: GolfLeaderboardRequest }) =>
    type === Types.EMPTY_LEADERBOARD_PLAYERS && payload?.id === tournamentExid;

function* fetchPage(
  { id: tournamentExid, ...params }: GolfLeaderboardRequest,
  success: (...page: Parameters<typeof Actions.fetchSuccess>) => { type: string },
  failure: (key: { id: string }) => { type: string },
) {
  const id = tournamentExid ?? DEFAULT_GOLF_LEADERBOARD_EXID;
  try {
    // The two tabs share the leaderboard, and a late page of scores has no win probabilities.
    const { page } = yield* race({
      page: tournamentExid
        ? call(GolfLeaderboardApi.getLeaderboardById, { ...params, tournamentExid })
        : call(GolfLeaderboardApi.getCurrentLeaderboard, params),
      emptied: take(emptying(tournamentExid)),
    });
    if (page) yield* put(success({ ...page, id }));
  } catch {
    yield* put(failure({ id }));
  }
}
