import { http } from '@/services/dependencyManager';
import { path } from './endPoints';

export interface NewsItem {
  title: string;
  description: string;
  /** Markdown that may hold line-break tags. */
  body: string;
  thumbnailUrl: string;
}

export interface NewsItemRequest {
  feedName: string;
  itemId: string | number;
}

export const NewsItemApi = {
  get: ({ feedName, itemId }: NewsItemRequest) =>
    http().get<NewsItem>(path('/news', feedName, itemId)),
};
