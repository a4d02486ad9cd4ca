import type { SearchQuery } from '@/platform/search/types';
import { ApiDependencyManager } from '@/services/dependencyManager';
import type { ContentItem } from './contentModel';

/** What the index holds of a catalogue item. */
export interface SearchHit extends ContentItem {
  name?: string;
  /** By locale, as in "en_US". */
  localisations?: Record<string, { title?: string; description?: string }>;
  videosCount?: number;
}

export interface SearchResponse {
  hits: SearchHit[];
  page: number;
  nbPages: number;
}

export async function getSearch(query: SearchQuery): Promise<SearchResponse> {
  const { hits, page, nbPages } = await ApiDependencyManager.searchClient.search(query);
  return { hits: hits as SearchHit[], page, nbPages };
}
