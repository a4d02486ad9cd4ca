import type {
  BasketballLiveMatchUp,
  BasketballLiveTeamStats,
  BasketballMatchUpTeam,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { fromLiveStatistics, setGame } from '@/store/basketballGames';
import { getOwn } from '@/utils/merge';
import type { BasketballMatchUpState } from './types';

function updateTeam(
  team: BasketballMatchUpTeam,
  live?: BasketballLiveTeamStats,
): BasketballMatchUpTeam {
  if (!live) return team;
  const { periods, statistics } = live;
  return {
    ...team,
    ...fromLiveStatistics(statistics),
    periods,
    threePointsAttempted: statistics.threePointersAttempted,
    threePointsMade: statistics.threePointersMade,
    threePointsPercentage: statistics.threePointersPercentage,
  };
}

function normalizeLiveResponse(
  state: BasketballMatchUpState,
  { id, data }: { id: ContentId; data: BasketballLiveMatchUp },
) {
  const game = getOwn(state.data, id);
  if (!game) return state;
  return setGame(state, id, {
    ...game,
    homeTeam: updateTeam(game.homeTeam, data.homeTeam),
    awayTeam: updateTeam(game.awayTeam, data.awayTeam),
  });
}

export const BasketballMatchUpTransformers = { normalizeLiveResponse };
