/*
 * Configures the shared games helpers for box scores, from action types to selectors. A fetched
 * game is stored by the shared reducer, and a live message then passes through
 * `normalizeLiveResponse`, `updateTeam` and `updatePlayer`, which overlay new statistics on the
 * stored players. Live messages never add or remove players.
 */
import type {
  BasketballBoxScoreData,
  BasketballBoxScorePlayer,
  BasketballLiveBoxScore,
  BasketballLivePlayerStats,
} from '@/api/basketball';
import {
  createGamesActions,
  createGamesActionTypes,
  createGamesReducer,
  createGamesSelectors,
  createLiveUpdate,
  fromLiveStatistics,
} from '@/store/basketballGames';

export const BasketballBoxScoreActionTypes = createGamesActionTypes('[BasketballBoxScore]');
export const BasketballBoxScoreActions = createGamesActions<
  BasketballBoxScoreData,
  BasketballLiveBoxScore
>(BasketballBoxScoreActionTypes);

/**
 * The spread of `player` comes first, so the name and other descriptive fields survive while the
 * statistics are overwritten. A statistic that the message lacks becomes undefined instead of
 * keeping its old value.
 */
function updatePlayer(
  player: BasketballBoxScorePlayer,
  live?: BasketballLivePlayerStats,
): BasketballBoxScorePlayer {
  // Returning the same object keeps the reference of a player whom the message does not name.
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
  // When a player is listed twice, the later entry wins, as `Map` overwrites an earlier key.
  const byId = new Map(live.players.map(player => [player.playerId, player]));
  return {
    ...team,
    players: team.players.map(player => updatePlayer(player, byId.get(player.playerId))),
  };
}

export const BasketballBoxScoreTransformers = {
  normalizeLiveResponse: createLiveUpdate(updateTeam),
};

const emptyTeam = { players: [] };

export const basketballBoxScoreReducer = createGamesReducer<
  BasketballBoxScoreData,
  BasketballLiveBoxScore
>(
  BasketballBoxScoreActionTypes,
  { homeTeam: emptyTeam, awayTeam: emptyTeam },
  BasketballBoxScoreTransformers.normalizeLiveResponse,
);

const { getState, getById } = createGamesSelectors(state => state.basketballBoxScore);

export const BasketballBoxScoreSelectors = {
  getState,
  getBasketballBoxScoreById: getById,

  makeGetState: () => getState,
  makeGetBasketballBoxScoreById: () => getById,
};
