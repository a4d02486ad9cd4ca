import type { ContentId, ContentItem, PagingInfo } from './contentModel';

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
