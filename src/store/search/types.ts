import type { ContentItem, PagingInfo } from '@/api/contentModel';

/** A part of the index that is searched on its own. */
export interface SearchFilter {
  /** Names its list of results. */
  label: string;
  /** Conditions in the index's own language. */
  content?: string;
}

export interface SearchRequest {
  query: string;
  filters?: SearchFilter[];
  facets?: string[];
  /** The language of the user. */
  locale?: string;
}

export interface SearchNextPageRequest extends Omit<SearchRequest, 'filters'> {
  filter?: SearchFilter;
  /** From 0. */
  page: number;
}

/** What one filter found. */
export interface SearchResult {
  label: string;
  data: { ids: string[]; paging: PagingInfo };
}

/** Found items by their keys. */
export type FoundItems = Record<string, ContentItem>;

export interface SearchState {
  query: string;
  results: SearchResult[];
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
}
