import type {
  BasketballBoxScorePlayer,
  BasketballLiveBoxScore,
  BasketballLivePlayerStats,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { fromLiveStatistics, setGame } from '@/store/basketballGames';
import { getOwn } from '@/utils/merge';
import type { BasketballBoxScoreState } from './types';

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

function normalizeLiveResponse(
  state: BasketballBoxScoreState,
  { id, data }: { id: ContentId; data: BasketballLiveBoxScore },
) {
  const game = getOwn(state.data, id);
  if (!game) return state;
  return setGame(state, id, {
    ...game,
    homeTeam: updateTeam(game.homeTeam, data.homeTeam),
    awayTeam: updateTeam(game.awayTeam, data.awayTeam),
  });
}

export const BasketballBoxScoreTransformers = { normalizeLiveResponse };
