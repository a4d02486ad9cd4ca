/*
 * Runs a query through the search client and checks the result. That client is not the HTTP
 * client, so its result goes straight to `parseResponseData`, without the unwrapping that
 * `parseBody` does.
 */
import type { SearchQuery } from '@/platform/search/types';
import { ApiDependencyManager } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { ContentItem } from './contentModel';
import { contentItemFields } from './contentModel/schemas';
import { parseResponseData } from './responseBody';

/** A catalogue item as the search index returns it. */
export interface SearchHit extends ContentItem {
  name?: string;
  /** By locale, as in "en_US". */
  localisations?: Record<string, { title?: string; description?: string }>;
}

/**
 * The annotation ties the schema to the interface: the compiler objects if their shared fields
 * stop matching, so change both together.
 */
const hitSchema: s.Schema<SearchHit> = s.object({
  ...contentItemFields,
  name: s.optionalString,
  localisations: s.optional(
    s.record(s.object({ title: s.optionalString, description: s.optionalString })),
  ),
});

/**
 * Without a `hits` array the search rejects, while an unusable page number or count is read as 0.
 */
const searchSchema = s.object({
  hits: s.array(hitSchema),
  page: s.numberOrZero,
  nbPages: s.numberOrZero,
});
export type SearchResponse = s.Infer<typeof searchSchema>;

export const getSearch = async (query: SearchQuery) =>
  parseResponseData(searchSchema, await ApiDependencyManager.searchClient.search(query), 'search');
