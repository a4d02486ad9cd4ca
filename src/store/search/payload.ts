import type { SearchFilter, SearchRequest } from './types';

/** A bare text asks for it everywhere. */
export type SearchPayload = SearchRequest | string;

export const DEFAULT_FILTER: SearchFilter = { label: '' };

const requestOf = (payload: SearchPayload): SearchRequest =>
  typeof payload === 'string' ? { query: payload } : payload;

export const getQueryFromPayload = (payload: SearchPayload) => requestOf(payload).query;
export const getLocaleFromPayload = (payload: SearchPayload) => requestOf(payload).locale;
export const getFacetsFromPayload = (payload: SearchPayload) => requestOf(payload).facets ?? [];

export function getFiltersFromPayload(payload: SearchPayload) {
  const { filters } = requestOf(payload);
  return filters?.length ? filters : [DEFAULT_FILTER];
}
