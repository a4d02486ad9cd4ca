export interface SearchQuery {
  query: string;
  filters?: string;
  facets?: string[];
  page?: number;
}

export interface SearchAnswer {
  hits: unknown[];
  page: number;
  hitsPerPage: number;
  nbPages: number;
  nbHits: number;
}

export interface SearchIndex {
  search(query: SearchQuery): Promise<SearchAnswer>;
}

/** Opens one index of the hosted search by its name. */
export type OpenSearchIndex = (options: {
  appId: string;
  key: string;
  /** Another host than the service's own. */
  url?: string;
  index: string;
}) => SearchIndex;
