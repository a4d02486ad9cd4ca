import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { ContentApi } from './content';
import { contentItemsSchema, numberedPageFields } from './contentModel/schemas';
import { parseBody } from './responseBody';

/** `p` is the page number, starting at 1. */
export type LiveEventsRequest = { p?: number; rpp?: number };

const pageSchema = s.object({
  ...numberedPageFields,
  events: contentItemsSchema,
  totalResults: s.numberOrZero,
});
export type LiveEventsPage = s.Infer<typeof pageSchema>;

export const LiveEventApi = {
  get: (queryParams: LiveEventsRequest = {}) =>
    parseBody(pageSchema, http().get('/event/live', { queryParams }), 'live events'),
  getById: ContentApi.getById,
};
