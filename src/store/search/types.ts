import type { PagingInfo } from '../../api/contentModel';

/** What one filter found. */
export interface SearchResult {
  label: string;
  data: { ids: string[]; paging: PagingInfo };
}

export interface SearchState {
  query: string;
  results: SearchResult[];
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
}
