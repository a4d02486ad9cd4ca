/*
 * Fetches the popular events and videos, both lists at once or one list page by page. The combined
 * response replaces a list that fails its schema with an empty one, whereas the paged calls have
 * no such default and reject.
 */
import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';
import { contentItemsSchema, numberedPageFields } from './contentModel/schemas';
import { parseBody } from './responseBody';

/** Each value is the list's state key, its bucket id and its title's label key. */
export const PopularTypes = {
  POPULAR_EVENTS: 'popularEvents',
  POPULAR_VODS: 'popularVods',
} as const;
export type PopularType = ValueOf<typeof PopularTypes>;

/** `p` is the page number, starting at 1. */
export type PopularPageRequest = { bucketId: PopularType; p: number; resultsPerPage: number };

/**
 * The two pages share the numbering fields and differ in the key that holds their items, which
 * `hasPopularEvents` relies on.
 */
const eventsSchema = s.object({ ...numberedPageFields, events: contentItemsSchema });
const vodsSchema = s.object({ ...numberedPageFields, vods: contentItemsSchema });
export type PopularEventsPage = s.Infer<typeof eventsSchema>;
export type PopularVodsPage = s.Infer<typeof vodsSchema>;

/**
 * Looks for the key and not at its content, so a page with an empty `events` list still counts as
 * a page of events.
 */
export const hasPopularEvents = (
  page: PopularEventsPage | PopularVodsPage,
): page is PopularEventsPage => 'events' in page;

/** One malformed list does not cost the other. */
const popularSchema = s.object({
  popularEvents: s.withDefault<PopularEventsPage>(eventsSchema, { events: [] }),
  popularVods: s.withDefault<PopularVodsPage>(vodsSchema, { vods: [] }),
});
export type PopularResponse = s.Infer<typeof popularSchema>;

export const getPopular = () => parseBody(popularSchema, http().get('/popular'), 'popular');

/**
 * The whole request becomes the query, so the bucket id is sent along with the page number and
 * size.
 */
export const getPopularEvents = (queryParams: PopularPageRequest) =>
  parseBody(eventsSchema, http().get('/popular/events', { queryParams }), 'popular events');

export const getPopularVods = (queryParams: PopularPageRequest) =>
  parseBody(vodsSchema, http().get('/popular/vods', { queryParams }), 'popular videos');
