/*
 * Applies a live box-score message to the stored state, from the game down to its teams and
 * players. The stored list of players decides the result: it sets the order, and live players
 * missing from it are ignored.
 */
import type {
  BasketballBoxScorePlayer,
  BasketballLiveBoxScore,
  BasketballLivePlayerStats,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { fromLiveStatistics, updateTeams } from '@/store/basketballGames';
import type { BasketballBoxScoreState } from './types';

/**
 * Statistics are replaced as a whole, so one absent from the message ends up undefined, while
 * fields such as the name come from `player`.
 */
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
  // Indexing by `playerId` makes each lookup direct, and the last of several entries for one
  // player counts.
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
