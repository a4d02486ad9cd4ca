export interface SearchQuery {
  query: string;
  filters?: string;
  facets?: string[];
  page?: number;
}

export interface SearchIndex {
  /** Resolves to one unchecked page of results: `hits`, `page`, `nbPages` and so on. */
  search(query: SearchQuery): Promise<unknown>;
}

/** Opens one index of the hosted search by its name. */
export type OpenSearchIndex = (options: {
  appId: string;
  key: string;
  /** Overrides the service's default host. */
  url?: string;
  index: string;
}) => SearchIndex;
