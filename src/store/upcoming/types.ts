/*
 * Describes the stored list of upcoming events: its keys, request status and paging.
 */
import type { PagingInfo } from '@/api/contentModel';

export interface UpcomingState {
  /** Item keys. */
  ids: string[];
  isFetching: boolean;
  error: boolean;
  paging: PagingInfo;
}
