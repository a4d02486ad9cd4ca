/*
 * Fetches one news item by its feed name and item id and checks the body.
 */
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { path } from './endPoints';
import { parseBody } from './responseBody';

export interface NewsItemRequest {
  feedName: string;
  itemId: string | number;
}

/**
 * Every field is optional, so an item with nothing but a title still parses, and a reader has to
 * cope without any of them.
 */
const newsItemSchema = s.object({
  title: s.optionalString,
  description: s.optionalString,
  /** Markdown that may contain HTML line breaks. */
  body: s.optionalString,
  thumbnailUrl: s.optionalString,
});
export type NewsItem = s.Infer<typeof newsItemSchema>;

export const NewsItemApi = {
  get: ({ feedName, itemId }: NewsItemRequest) =>
    parseBody(newsItemSchema, http().get(path('/news', feedName, itemId)), 'news item'),
};
