/*
 * Merges live messages into the stored match-ups. The normalizer passes the state and the message
 * to updateTeams, with updateTeam as the rule for a single team.
 */
import type {
  BasketballLiveMatchUp,
  BasketballLiveTeamStats,
  BasketballMatchUpTeam,
} from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { fromLiveStatistics, updateTeams } from '@/store/basketballGames';
import type { BasketballMatchUpState } from './types';

function updateTeam(
  team: BasketballMatchUpTeam,
  live: BasketballLiveTeamStats,
): BasketballMatchUpTeam {
  const { periods, statistics } = live;
  // The stored team is spread first, so fields that the message does not carry survive. The
  // periods are replaced as a whole, not merged one by one.
  return {
    ...team,
    ...fromLiveStatistics(statistics),
    periods,
    threePointsAttempted: statistics.threePointersAttempted,
    threePointsMade: statistics.threePointersMade,
    threePointsPercentage: statistics.threePointersPercentage,
  };
}

const normalizeLiveResponse = (
  state: BasketballMatchUpState,
  update: { id: ContentId; data: BasketballLiveMatchUp },
) => updateTeams(state, update, updateTeam);

export const BasketballMatchUpTransformers = { normalizeLiveResponse };
