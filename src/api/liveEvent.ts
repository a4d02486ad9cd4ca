import { http } from '@/services/dependencyManager';
import type { ContentItem } from './contentModel';
import { getBody } from './responseBody';

export interface LiveEventsPage {
  events: ContentItem[];
  page: number;
  totalPages: number;
  totalResults: number;
}

/** `p` is the number of the page, from 1. */
export type LiveEventsRequest = { p?: number; rpp?: number };

export const LiveEventApi = {
  async get(queryParams: LiveEventsRequest = {}): Promise<LiveEventsPage> {
    const page = await getBody(http().get<LiveEventsPage>('/event/live', { queryParams }));
    return { ...page, events: page.events ?? [] };
  },
};
