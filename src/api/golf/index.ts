import { getApiUrl } from '@/api/endPoints';
import { ExternalProvider } from '@/api/externalProvider';
import { parseBody } from '@/api/responseBody';
import { http } from '@/services/dependencyManager';
import { leaderboardSchema, scorecardSchema } from './schemas';
import type { GolfLeaderboardParams, GolfScorecardParams } from './types';

export * from './enumerations';
export * from './types';

const DEFAULT_PAGE_SIZE = 20;

const getUrl = (...parts: string[]) => getApiUrl('v4', '/external-table/golf', ...parts);

function getLeaderboard(
  tournament: string,
  { provider = ExternalProvider.SMT, rpp, lastSeen, winProbabilities }: GolfLeaderboardParams,
) {
  const url = getUrl('leaderboard', tournament, ...(winProbabilities ? ['probabilities'] : []));
  const queryParams = { provider, ...(rpp ? { rpp } : {}), ...(lastSeen ? { lastSeen } : {}) };
  return parseBody(leaderboardSchema, http().get(url, { queryParams }), 'golf leaderboard');
}

export const GolfLeaderboardApi = {
  getCurrentLeaderboard: ({ rpp = DEFAULT_PAGE_SIZE, ...params }: GolfLeaderboardParams = {}) =>
    getLeaderboard('current', { ...params, rpp }),

  getLeaderboardById: (params: GolfLeaderboardParams & { tournamentExid: string }) =>
    getLeaderboard(params.tournamentExid, params),
};

export const GolfScorecardApi = {
  fetch: ({
    tournamentExid,
    playerExid,
    tournamentProvider = ExternalProvider.SMT,
    playerProvider = ExternalProvider.SMT,
  }: GolfScorecardParams) =>
    parseBody(
      scorecardSchema,
      http().get(getUrl('scorecard', tournamentExid, playerExid), {
        queryParams: { tournamentProvider, playerProvider },
      }),
      'golf scorecard',
    ),
};
