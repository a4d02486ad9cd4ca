export interface SearchQuery {
  query: string;
  filters?: string;
  facets?: string[];
  page?: number;
}

export interface SearchResponse {
  hits: unknown[];
  page: number;
  hitsPerPage: number;
  nbPages: number;
  nbHits: number;
}

export interface SearchIndex {
  search(query: SearchQuery): Promise<SearchResponse>;
}

/** Opens one index of the hosted search by its name. */
export type OpenSearchIndex = (options: {
  appId: string;
  key: string;
  /** Another host than the service's own. */
  url?: string;
  index: string;
}) => SearchIndex;
