import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { contentItemsSchema, numberedPageFields } from './contentModel/schemas';
import { PAGE_SIZES } from './pageSizes';
import { parseBody } from './responseBody';

export const UpcomingTypes = { UPCOMING_EVENTS: 'upcomingEvents' } as const;

export interface UpcomingRequest {
  /** The page number, starting at 1. */
  p?: number;
  rpp?: number;
  displayGeoblockedLive?: boolean;
  bucketId?: string;
}

const pageSchema = s.object({ ...numberedPageFields, events: contentItemsSchema });
export type UpcomingPage = s.Infer<typeof pageSchema>;

export function getUpcoming({
  p = 1,
  rpp = PAGE_SIZES.upcoming,
  displayGeoblockedLive,
  bucketId,
}: UpcomingRequest): Promise<UpcomingPage> {
  const queryParams = {
    p,
    rpp,
    ...(displayGeoblockedLive !== undefined && { displayGeoblockedLive }),
    ...(bucketId && { bucketId }),
  };
  return parseBody(pageSchema, http().get('/event/upcoming', { queryParams }), 'upcoming events');
}
