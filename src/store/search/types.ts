import type { ContentItem, PagingInfo } from '@/api/contentModel';
import type { ListStatus } from '@/store/paging';

/** A part of the index that is searched on its own. */
export interface SearchFilter {
  /** Identifies the filter's result list. */
  label: string;
  /** A filter expression in the search service's syntax. */
  content?: string;
}

export interface SearchRequest {
  query: string;
  filters?: SearchFilter[];
  facets?: string[];
  /** The user's locale. */
  locale?: string;
}

export interface SearchNextPageRequest extends Omit<SearchRequest, 'filters'> {
  filter?: SearchFilter;
  /** Zero-based. */
  page: number;
}

/** The results of one filter. */
export interface SearchResult {
  label: string;
  data: { ids: string[]; paging: PagingInfo };
}

/** Search hits by item key. */
export type SearchItems = Record<string, ContentItem>;

export interface SearchState extends ListStatus {
  query: string;
  /** After a failed search, they still belong to the previous query. */
  results: SearchResult[];
}
