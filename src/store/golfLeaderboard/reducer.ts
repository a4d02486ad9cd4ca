import type { GolfLeaderboardPlayer } from '@/api/golf';
import { pagingInitialState } from '@/store/paging';
import { getOwn } from '@/utils/merge';
import { type GolfLeaderboardAction, GolfLeaderboardActionTypes as Types } from './actions';
import { GolfLeaderboardTransformers } from './transformers';
import {
  DEFAULT_GOLF_LEADERBOARD_EXID,
  type GolfLeaderboardState,
  type GolfLeaderboardsState,
} from './types';

export const initialGolfLeaderboardState: GolfLeaderboardState = {
  isFetching: true,
  isFetchingNext: false,
  error: false,
  data: {},
  ids: [],
  paging: pagingInitialState,
};

const IDLE = { isFetching: false, isFetchingNext: false, error: false };

const { normalizeData, normalizeProbabilityData } = GolfLeaderboardTransformers;

const getTournamentId = (players: GolfLeaderboardPlayer[]) => players[0]?.tournamentRef?.id;

export const isDefaultLeaderboard = (state: GolfLeaderboardsState, tournamentId?: string) =>
  getTournamentId(Object.values(state[DEFAULT_GOLF_LEADERBOARD_EXID]?.data ?? {})) === tournamentId;

const setStatus = (
  state: GolfLeaderboardsState,
  status: Partial<GolfLeaderboardState>,
  key = DEFAULT_GOLF_LEADERBOARD_EXID,
) => ({
  ...state,
  [key]: { ...initialGolfLeaderboardState, ...getOwn(state, key), ...IDLE, ...status },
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
  if (!id) return state;
  const update = (key: string) => {
    const entry = getOwn(state, key);
    return { [key]: { ...entry, ...normalize(entry, players) } };
  };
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
      return setStatus(state, initialGolfLeaderboardState, action.payload?.id);
    case Types.FETCH_REQUEST:
    case Types.FETCH_BY_ID_REQUEST:
      return setStatus(state, { isFetching: true }, action.payload?.id);
    case Types.FETCH_NEXT_REQUEST:
    case Types.FETCH_NEXT_BY_ID_REQUEST:
      return setStatus(state, { isFetchingNext: true }, action.payload.id);
    case Types.FETCH_SUCCESS:
    case Types.FETCH_BY_ID_SUCCESS:
    case Types.FETCH_NEXT_SUCCESS:
    case Types.FETCH_NEXT_BY_ID_SUCCESS: {
      const { id, players, paging } = action.payload;
      const tournamentId = getTournamentId(players);
      // The feed's current tournament can change while the app runs, and two fields must not mix.
      const isNewTournament =
        action.type === Types.FETCH_SUCCESS &&
        tournamentId &&
        !isDefaultLeaderboard(state, tournamentId);
      const held = isNewTournament ? undefined : getOwn(state, id);
      return setStatus(state, { paging, ...normalizeData(held, players, true) }, id);
    }
    case Types.FETCH_FAILURE:
    case Types.FETCH_BY_ID_FAILURE:
    case Types.FETCH_NEXT_FAILURE:
    case Types.FETCH_NEXT_BY_ID_FAILURE:
      return setStatus(state, { error: true }, action.payload.id);
    case Types.LIVE_PLAYER_UPDATE:
      return applyLiveUpdate(state, action.payload, normalizeData);
    case Types.LIVE_PROBABILITY_UPDATE:
      return applyLiveUpdate(state, action.payload, normalizeProbabilityData);
    default:
      return state;
  }
}
