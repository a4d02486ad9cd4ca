/*
 * Describes the loaded partitions together with a flag and an optional error for each kind of
 * request.
 */
import type { PagingInfo } from '@/api/contentModel';
import type { Partition } from '@/api/partitions';

export interface PartitionsState {
  data: Partition[];
  isFetching: boolean;
  fetchingError?: unknown;
  isFetchingOptions: boolean;
  fetchingOptionsError?: unknown;
  isUpdating: boolean;
  updatingError?: unknown;
  pagingResponse: PagingInfo;
}
