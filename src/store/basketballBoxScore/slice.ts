import type {
  BasketballBoxScoreData,
  BasketballBoxScorePlayer,
  BasketballGameParams,
  BasketballLiveBoxScore,
  BasketballLivePlayerStats,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import {
  type BasketballGamesState,
  createGamesReducer,
  fromLiveStatistics,
  updateTeams,
} from '@/store/basketballGames';
import { createAction } from '@/store/createAction';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

export type BasketballBoxScoreState = BasketballGamesState<BasketballBoxScoreData>;

export const BasketballBoxScoreActionTypes = {
  FETCH_BY_ID_REQUEST: '[BasketballBoxScore] FETCH_BY_ID_REQUEST',
  FETCH_BY_ID_SUCCESS: '[BasketballBoxScore] FETCH_BY_ID_SUCCESS',
  FETCH_BY_ID_FAILURE: '[BasketballBoxScore] FETCH_BY_ID_FAILURE',
  REFRESH_BY_ID_REQUEST: '[BasketballBoxScore] REFRESH_BY_ID_REQUEST',
  UPDATE_LIVE_STAT: '[BasketballBoxScore] UPDATE_LIVE_STAT',
} as const;

export const BasketballBoxScoreActions = {
  fetchById: (payload: BasketballGameParams) =>
    createAction(BasketballBoxScoreActionTypes.FETCH_BY_ID_REQUEST, payload),
  fetchByIdSuccess: (payload: { id: ContentId; data: Partial<BasketballBoxScoreData> }) =>
    createAction(BasketballBoxScoreActionTypes.FETCH_BY_ID_SUCCESS, payload),
  fetchByIdFailure: (payload: { id: ContentId }) =>
    createAction(BasketballBoxScoreActionTypes.FETCH_BY_ID_FAILURE, payload),
  /** Keeps the box score on screen until the response arrives. */
  refreshById: (payload: BasketballGameParams) =>
    createAction(BasketballBoxScoreActionTypes.REFRESH_BY_ID_REQUEST, payload),
  updateLiveStat: (payload: { id: ContentId; data: BasketballLiveBoxScore }) =>
    createAction(BasketballBoxScoreActionTypes.UPDATE_LIVE_STAT, payload),
};

function updatePlayer(
  player: BasketballBoxScorePlayer,
  live?: BasketballLivePlayerStats,
): BasketballBoxScorePlayer {
  if (!live) return player;
  const { plusMinusPoints, statistics } = live;
  return {
    ...player,
    ...fromLiveStatistics(statistics),
    plusMinusPoints,
    blocksReceived: statistics.blocksReceived,
    threePointersAttempted: statistics.threePointersAttempted,
    threePointersMade: statistics.threePointersMade,
    threePointersPercentage: statistics.threePointersPercentage,
    timePlayed: statistics.minutes,
  };
}

function updateTeam(
  team: { players: BasketballBoxScorePlayer[] },
  live: { players: BasketballLivePlayerStats[] },
) {
  const byId = new Map(live.players.map(player => [player.playerId, player]));
  return {
    ...team,
    players: team.players.map(player => updatePlayer(player, byId.get(player.playerId))),
  };
}

const normalizeLiveResponse = (
  state: BasketballBoxScoreState,
  update: { id: ContentId; data: BasketballLiveBoxScore },
) => updateTeams(state, update, updateTeam);

export const BasketballBoxScoreTransformers = { normalizeLiveResponse };

const emptyTeam = { players: [] };

export const basketballBoxScoreReducer = createGamesReducer(
  BasketballBoxScoreActionTypes,
  { homeTeam: emptyTeam, awayTeam: emptyTeam },
  BasketballBoxScoreTransformers.normalizeLiveResponse,
);

const getState = (state: RootState) => state.basketballBoxScore;
const getBasketballBoxScoreById = (state: RootState, gameId: ContentId) =>
  getOwn(getState(state).data, gameId);

export const BasketballBoxScoreSelectors = {
  getState,
  getBasketballBoxScoreById,

  makeGetState: () => getState,
  makeGetBasketballBoxScoreById: () => getBasketballBoxScoreById,
};
