import type { PagingInfo } from '@/api/contentModel';

export interface PopularList {
  /** Item keys. */
  ids: string[];
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  paging: PagingInfo;
}

export interface PopularState {
  popularEvents: PopularList;
  popularVods: PopularList;
}
