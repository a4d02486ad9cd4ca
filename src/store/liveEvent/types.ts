/*
 * Describes the live event list with its total, loading flags and paging.
 */
import type { PagingInfo } from '@/api/contentModel';

export interface LiveEventState {
  /** Item keys. */
  ids: string[];
  totalResults: number;
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  paging: PagingInfo;
}
