/*
 * Keeps each leaderboard under the default key or a tournament id and works out its next state.
 * Page requests, failures and resets go through withLeaderboard, which completes an entry before
 * changing it. A page that arrives is merged into the held golfers, and its ids become part of the
 * list. Live messages take another path, applyLiveUpdate, which finds the entries of their
 * tournament by the first player.
 */
import type { GolfLeaderboardPlayer } from '@/api/golf';
import {
  failPage,
  idleList,
  pagingInitialState,
  requestFirstPage,
  requestNextPage,
} from '@/store/paging';
import { getOwn } from '@/utils/merge';
import { type GolfLeaderboardAction, GolfLeaderboardActionTypes as Types } from './actions';
import { GolfLeaderboardTransformers } from './playerOrder';
import {
  DEFAULT_GOLF_LEADERBOARD_EXID,
  type GolfLeaderboardState,
  type GolfLeaderboardsState,
} from './types';

/**
 * A leaderboard counts as loading before its first request, so a reset entry reads as loading too,
 * not as empty.
 */
export const initialGolfLeaderboardState: GolfLeaderboardState = {
  ...idleList,
  isFetching: true,
  data: {},
  ids: [],
  paging: pagingInitialState,
};

const { normalizeData, normalizeProbabilityData } = GolfLeaderboardTransformers;

/**
 * Only the first player is looked at, so a list must never mix tournaments. An empty list gives
 * undefined.
 */
const getTournamentId = (players: GolfLeaderboardPlayer[]) => players[0]?.tournamentRef?.id;

/**
 * The default key does not say which tournament it holds, so this reads it from the golfers stored
 * there. Without golfers, no actual id matches.
 */
export const isDefaultLeaderboard = (state: GolfLeaderboardsState, tournamentId?: string) =>
  getTournamentId(Object.values(state[DEFAULT_GOLF_LEADERBOARD_EXID]?.data ?? {})) === tournamentId;

/**
 * The initial state is spread first, so an entry made by a live update gets the status fields and
 * paging it lacks. An undefined key falls back to the default leaderboard.
 */
const withLeaderboard = (
  state: GolfLeaderboardsState,
  update: (leaderboard: GolfLeaderboardState) => GolfLeaderboardState,
  key = DEFAULT_GOLF_LEADERBOARD_EXID,
) => ({
  ...state,
  [key]: update({ ...initialGolfLeaderboardState, ...getOwn(state, key) }),
});

/**
 * The tab and a video's pane can hold the same tournament under different keys, so an update
 * reaches both. It creates an entry only when neither exists.
 */
function applyLiveUpdate(
  state: GolfLeaderboardsState,
  players: GolfLeaderboardPlayer[],
  normalize: typeof normalizeData,
) {
  const id = getTournamentId(players);
  // An empty message cannot be assigned to a tournament. Returning the same state spares
  // subscribers a change.
  if (!id) return state;
  const update = (key: string) => {
    // For a missing entry, normalize starts from nothing: the golfers go into data, but ids stays
    // empty until a page lists them.
    const entry = getOwn(state, key);
    return { [key]: { ...entry, ...normalize(entry, players) } };
  };
  // If the default entry holds t1, a message for t1 updates it, and also the entry "t1" if there
  // is one. A message for t2 updates or creates only "t2".
  const isDefault = isDefaultLeaderboard(state, id);
  return {
    ...state,
    ...(isDefault && update(DEFAULT_GOLF_LEADERBOARD_EXID)),
    ...((!isDefault || getOwn(state, id)) && update(id)),
  };
}

export function golfLeaderboardReducer(
  state: GolfLeaderboardsState = {},
  action: GolfLeaderboardAction,
): GolfLeaderboardsState {
  switch (action.type) {
    case Types.EMPTY_LEADERBOARD_PLAYERS:
      return withLeaderboard(state, () => initialGolfLeaderboardState, action.payload?.id);
    case Types.FETCH_REQUEST:
    case Types.FETCH_BY_ID_REQUEST:
      return withLeaderboard(state, requestFirstPage, action.payload?.id);
    case Types.FETCH_NEXT_REQUEST:
    case Types.FETCH_NEXT_BY_ID_REQUEST:
      return withLeaderboard(state, requestNextPage, action.payload.id);
    case Types.FETCH_SUCCESS:
    case Types.FETCH_BY_ID_SUCCESS:
    case Types.FETCH_NEXT_SUCCESS:
    case Types.FETCH_NEXT_BY_ID_SUCCESS: {
      const { id, players, paging } = action.payload;
      // An empty page has no tournament id, so it does not count as a new tournament and the held
      // golfers stay.
      const tournamentId = getTournamentId(players);
      // The feed's current tournament can change while the app runs, and two fields must not mix.
      const isNewTournament =
        action.type === Types.FETCH_SUCCESS &&
        tournamentId &&
        !isDefaultLeaderboard(state, tournamentId);
      const held = isNewTournament ? undefined : getOwn(state, id);
      // The entry is rebuilt from idleList, which drops the old status. The true marks a page: its
      // golfers are added to ids, including those whom only messages had named.
      return { ...state, [id]: { ...idleList, paging, ...normalizeData(held, players, true) } };
    }
    case Types.FETCH_FAILURE:
    case Types.FETCH_BY_ID_FAILURE:
    case Types.FETCH_NEXT_FAILURE:
    case Types.FETCH_NEXT_BY_ID_FAILURE:
      return withLeaderboard(state, failPage, action.payload.id);
    case Types.LIVE_PLAYER_UPDATE:
      return applyLiveUpdate(state, action.payload, normalizeData);
    case Types.LIVE_PROBABILITY_UPDATE:
      return applyLiveUpdate(state, action.payload, normalizeProbabilityData);
    default:
      return state;
  }
}
