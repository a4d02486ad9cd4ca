import { http } from '../services/dependencyManager';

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
  // Links from outside the app name feeds and items too.
  get: ({ feedName, itemId }: NewsItemRequest) =>
    http().get<NewsItem>(`/news/${encodeURIComponent(feedName)}/${encodeURIComponent(itemId)}`),
};
