import type {
  BasketballBoxScoreData,
  BasketballBoxScorePlayer,
  BasketballLiveBoxScore,
  BasketballLivePlayerStats,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import {
  type BasketballGamesState,
  createGamesActions,
  createGamesActionTypes,
  createGamesReducer,
  fromLiveStatistics,
  updateTeams,
} from '@/store/basketballGames';
import type { RootState } from '@/store/slices';
import { getOwn } from '@/utils/merge';

export type BasketballBoxScoreState = BasketballGamesState<BasketballBoxScoreData>;

export const BasketballBoxScoreActionTypes = createGamesActionTypes('[BasketballBoxScore]');
export const BasketballBoxScoreActions = createGamesActions<
  BasketballBoxScoreData,
  BasketballLiveBoxScore
>(BasketballBoxScoreActionTypes);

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
