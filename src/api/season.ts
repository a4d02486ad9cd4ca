/*
 * Fetches a season with its episodes, or a series with its seasons, one page at a time. Both go
 * through `getPage`, which differs only in the endpoint, and a caller continues a list by passing
 * the `lastSeen` of the previous page.
 */
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ContentId, PagingInfo } from './contentModel';
import {
  contentId,
  contentItemsSchema,
  contentRating,
  list,
  pagingSchema,
  ssai,
} from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

interface PagingOptions {
  lastSeen?: PagingInfo['lastSeen'];
  rpp?: number;
}

/**
 * The id is required: a body of `{ episodes: [] }` rejects with "season response.id: expected a
 * number".
 */
const seasonSchema = s.object({
  id: s.number,
  seasonNumber: s.optionalNumber,
  episodes: contentItemsSchema,
  paging: pagingSchema,
  series: s.optional(s.object({ seriesId: s.number })),
  contentRating,
});
export type SeasonData = s.Infer<typeof seasonSchema>;

/**
 * A season listed here must have a number, although the same field is optional in the season's own
 * body.
 */
const seriesSchema = s.object({
  id: s.number,
  title: s.optionalString,
  description: s.optionalString,
  coverUrl: s.optionalString,
  seasons: list(s.object({ id: contentId, seasonNumber: s.number })),
  paging: pagingSchema,
  ssai,
});
export type SeriesData = s.Infer<typeof seriesSchema>;

function getPage(endPoint: string, id: ContentId, { lastSeen, rpp }: PagingOptions) {
  // Spreading a falsy value adds no key, so unset options stay out of the query. `{ lastSeen:
  // null, rpp: 20 }` sends only `rpp`, and an `rpp` of 0 is left out too.
  const queryParams = { ...(lastSeen && { lastSeen }), ...(rpp && { rpp }) };
  return http().get(getApiUrl('v4', endPoint, id), { queryParams });
}

export const SeasonApi = {
  get: (seasonId: ContentId, options: PagingOptions) =>
    parseBody(seasonSchema, getPage('/season', seasonId, options), 'season'),
};

export const SeriesApi = {
  getById: (seriesId: ContentId, options: PagingOptions) =>
    parseBody(seriesSchema, getPage('/series', seriesId, options), 'series'),
};
