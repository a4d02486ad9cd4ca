import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { ContentApi } from './content';
import type { ContentItem, NumberedPage } from './contentModel';
import { contentItemsSchema, numberedPageFields } from './contentModel/schemas';
import { parseBody } from './responseBody';

export interface LiveEventsPage extends NumberedPage {
  events: ContentItem[];
  totalResults: number;
}

/** `p` is the page number, starting at 1. */
export type LiveEventsRequest = { p?: number; rpp?: number };

const pageSchema: s.Schema<LiveEventsPage> = s.object({
  ...numberedPageFields,
  events: contentItemsSchema,
  totalResults: s.withDefault(s.number, 0),
});

export const LiveEventApi = {
  get: (queryParams: LiveEventsRequest = {}) =>
    parseBody(pageSchema, http().get('/event/live', { queryParams }), 'live events'),
  getById: ContentApi.getById,
};
