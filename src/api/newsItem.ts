import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { path } from './endPoints';
import { parseBody } from './responseBody';

export interface NewsItem {
  title: string;
  description: string;
  /** Markdown that may contain HTML line breaks. */
  body: string;
  thumbnailUrl: string;
}

export interface NewsItemRequest {
  feedName: string;
  itemId: string | number;
}

const newsItemSchema: s.Schema<Partial<NewsItem>> = s.object({
  title: s.optionalString,
  description: s.optionalString,
  body: s.optionalString,
  thumbnailUrl: s.optionalString,
});

export const NewsItemApi = {
  get: ({ feedName, itemId }: NewsItemRequest) =>
    parseBody(newsItemSchema, http().get(path('/news', feedName, itemId)), 'news item'),
};
