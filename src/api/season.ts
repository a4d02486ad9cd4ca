import { http } from '@/services/dependencyManager';
import type { ContentId, ContentItem, PagingInfo } from './contentModel';
import { getApiUrl } from './endPoints';
import { getBody } from './responseBody';

export interface SeasonData {
  id: number;
  seasonNumber: number;
  episodes: ContentItem[];
  paging: PagingInfo;
  series?: { seriesId: number };
  contentRating?: { rating: string };
}

export interface SeriesData {
  id: number;
  title?: string;
  description?: string;
  coverUrl?: string;
  seasons: { id: ContentId; seasonNumber: number }[];
  paging: PagingInfo;
  ssai?: { neighbourhood?: string };
}

interface PagingOptions {
  lastSeen?: PagingInfo['lastSeen'];
  rpp?: number;
}

function get<Data>(endPoint: string, id: ContentId, { lastSeen, rpp }: PagingOptions) {
  const queryParams = { ...(lastSeen && { lastSeen }), ...(rpp && { rpp }) };
  return getBody(http().get<Data>(getApiUrl('v4', endPoint, id), { queryParams }));
}

export const SeasonApi = {
  async get(seasonId: ContentId, options: PagingOptions): Promise<SeasonData> {
    const season = await get<SeasonData>('/season', seasonId, options);
    return { ...season, episodes: season.episodes ?? [] };
  },
};

export const SeriesApi = {
  async getById(seriesId: ContentId, options: PagingOptions): Promise<SeriesData> {
    const series = await get<SeriesData>('/series', seriesId, options);
    return { ...series, seasons: series.seasons ?? [] };
  },
};
