import { http } from '../services/dependencyManager';
import type { ContentItem } from './contentModel';

/** Each names a list, its bucket and the label of its title. */
export const PopularTypes = {
  POPULAR_EVENTS: 'popularEvents',
  POPULAR_VODS: 'popularVods',
} as const;
export type PopularType = (typeof PopularTypes)[keyof typeof PopularTypes];

export interface PopularEventsPage {
  events: ContentItem[];
  page: number;
  totalPages: number;
}

export interface PopularVodsPage {
  vods: ContentItem[];
  page: number;
  totalPages: number;
}

export interface PopularAnswer {
  popularEvents: PopularEventsPage;
  popularVods: PopularVodsPage;
}

/** `p` is the number of the page, from 1. */
export type PopularPageRequest = { bucketId: PopularType; p: number; resultsPerPage: number };

export const hasPopularEvents = (
  answer: PopularEventsPage | PopularVodsPage,
): answer is PopularEventsPage => 'events' in answer;

const withEvents = (page: PopularEventsPage) => ({ ...page, events: page?.events ?? [] });
const withVods = (page: PopularVodsPage) => ({ ...page, vods: page?.vods ?? [] });

export async function getPopular(): Promise<PopularAnswer> {
  const { parsedData } = await http().get<PopularAnswer>('/popular');
  return {
    popularEvents: withEvents(parsedData.popularEvents),
    popularVods: withVods(parsedData.popularVods),
  };
}

export async function getPopularEvents(queryParams: PopularPageRequest) {
  const { parsedData } = await http().get<PopularEventsPage>('/popular/events', { queryParams });
  return withEvents(parsedData);
}

export async function getPopularVods(queryParams: PopularPageRequest) {
  const { parsedData } = await http().get<PopularVodsPage>('/popular/vods', { queryParams });
  return withVods(parsedData);
}
