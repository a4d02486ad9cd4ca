import { http } from '@/services/dependencyManager';
import type { ValueOf } from '@/utils/valueOf';
import type { ContentItem } from './contentModel';
import { getBody } from './responseBody';

/** Each names a list, its bucket and the label of its title. */
export const PopularTypes = {
  POPULAR_EVENTS: 'popularEvents',
  POPULAR_VODS: 'popularVods',
} as const;
export type PopularType = ValueOf<typeof PopularTypes>;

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

export interface PopularResponse {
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

export async function getPopular(): Promise<PopularResponse> {
  const { popularEvents, popularVods } = await getBody(http().get<PopularResponse>('/popular'));
  return { popularEvents: withEvents(popularEvents), popularVods: withVods(popularVods) };
}

export const getPopularEvents = async (queryParams: PopularPageRequest) =>
  withEvents(await getBody(http().get<PopularEventsPage>('/popular/events', { queryParams })));

export const getPopularVods = async (queryParams: PopularPageRequest) =>
  withVods(await getBody(http().get<PopularVodsPage>('/popular/vods', { queryParams })));
