import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { optionalString } from './contentModel/schemas';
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
  title: optionalString,
  description: optionalString,
  body: optionalString,
  thumbnailUrl: optionalString,
});

export const NewsItemApi = {
  get: ({ feedName, itemId }: NewsItemRequest) =>
    parseBody(newsItemSchema, http().get(path('/news', feedName, itemId)), 'news item'),
};
