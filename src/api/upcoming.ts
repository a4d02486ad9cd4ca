import { http } from '@/services/dependencyManager';
import type { ContentItem } from './contentModel';
import { getBody } from './responseBody';

export const UpcomingTypes = { UPCOMING_EVENTS: 'upcomingEvents' } as const;

export interface UpcomingPage {
  events: ContentItem[];
  page: number;
  totalPages: number;
}

export interface UpcomingRequest {
  /** The number of the page, from 1. */
  p?: number;
  rpp?: number;
  displayGeoblockedLive?: boolean;
  bucketId?: string;
}

export async function getUpcoming({
  p = 1,
  rpp = 25,
  displayGeoblockedLive,
  bucketId,
}: UpcomingRequest): Promise<UpcomingPage> {
  const queryParams = {
    p,
    rpp,
    ...(displayGeoblockedLive !== undefined && { displayGeoblockedLive }),
    ...(bucketId && { bucketId }),
  };
  const page = await getBody(http().get<UpcomingPage>('/event/upcoming', { queryParams }));
  return { ...page, events: page.events ?? [] };
}
