import type { ContentId } from '@/api/contentModel';
import { getApiUrl } from '@/api/endPoints';
import { ExternalProvider } from '@/api/externalProvider';
import { parseBody } from '@/api/responseBody';
import { http } from '@/services/dependencyManager';
import { fixturesSchema, matchStatsSchema, resultsSchema, standingsSchema } from './schemas';
import type { FootballPageParams } from './types';

export * from './enumerations';
export { footballPublicationSchema } from './schemas';
export * from './types';

const DEFAULT_PAGE_SIZE = 10;

const getUrl = (...parts: ContentId[]) => getApiUrl('v3', '/external-table/football', ...parts);

const getPage = (
  list: 'events' | 'results',
  { rpp = DEFAULT_PAGE_SIZE, lastSeen }: FootballPageParams = {},
) =>
  http().get(getUrl('stats', list), {
    queryParams: {
      rpp,
      ...(lastSeen ? { lastSeen } : {}),
      externalProvider: ExternalProvider.OPTA,
    },
  });

export const FootballLiveStatApi = {
  get: (matchId: ContentId) =>
    parseBody(matchStatsSchema, http().get(getUrl('stats', matchId)), 'football match'),
};

export const FootballStandingApi = {
  get: () => parseBody(standingsSchema, http().get(getUrl('standings')), 'football standings'),
};

export const FootballFixtureApi = {
  get: (params?: FootballPageParams) =>
    parseBody(fixturesSchema, getPage('events', params), 'football fixtures'),
};

export const FootballResultApi = {
  get: (params?: FootballPageParams) =>
    parseBody(resultsSchema, getPage('results', params), 'football results'),
};
