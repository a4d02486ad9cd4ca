import { http } from '../services/dependencyManager';
import { replaceApiVersion } from '../services/http';
import type { ContentId, ContentItem, PagingInfo } from './contentModel';
import { path } from './endPoints';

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

async function get<Data>(endPoint: string, id: ContentId, { lastSeen, rpp }: PagingOptions) {
  const address = replaceApiVersion(http().baseUrl, 'v4') + path(endPoint, id);
  const queryParams = { ...(lastSeen && { lastSeen }), ...(rpp && { rpp }) };
  const { parsedData } = await http().get<Data>(address, { queryParams });
  return parsedData;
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
