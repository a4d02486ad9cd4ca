import type { ContentId } from '@/api/contentModel';
import { getApiUrl } from '@/api/endPoints';
import { ExternalProvider } from '@/api/externalProvider';
import { parseBody } from '@/api/responseBody';
import { http } from '@/services/dependencyManager';
import { boxScoreSchema, matchUpSchema, playByPlaySchema, scoreboardSchema } from './schemas';
import type { BasketballGameParams, BasketballPlayByPlayParams } from './types';

export * from './enumerations';
export type * from './types';

const getUrl = (...parts: ContentId[]) => getApiUrl('v4', '/external-table/basketball', ...parts);

const getGameUrl = ({ id, provider }: BasketballGameParams, resource: string) =>
  getUrl(provider, 'games', id, resource);

export const BasketballMatchUpApi = {
  getById: (game: BasketballGameParams) =>
    parseBody(matchUpSchema, http().get(getGameUrl(game, 'matchup')), 'basketball match-up'),
};

export const BasketballBoxScoreApi = {
  getById: (game: BasketballGameParams) =>
    parseBody(boxScoreSchema, http().get(getGameUrl(game, 'boxscore')), 'basketball box score'),
};

export const BasketballPlayByPlayApi = {
  getById: ({ rpp, lastSeen, period, ...game }: BasketballPlayByPlayParams) =>
    parseBody(
      playByPlaySchema,
      http().get(getGameUrl(game, 'playbyplay'), {
        queryParams: {
          ...(rpp ? { rpp } : {}),
          ...(lastSeen ? { lastSeen } : {}),
          ...(period ? { period } : {}),
        },
      }),
      'basketball play-by-play',
    ),
};

export const BasketballScheduleApi = {
  fetch: ({ gameDate }: { gameDate: string }) =>
    parseBody(
      scoreboardSchema,
      http().get(getUrl(ExternalProvider.NBA, 'scoreboard'), { queryParams: { gameDate } }),
      'basketball scoreboard',
    ),
};
