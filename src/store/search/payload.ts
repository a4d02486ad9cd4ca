import type { SearchFilter, SearchRequest } from './types';

/** A plain string is a query without filters. */
export type SearchPayload = SearchRequest | string;

export const DEFAULT_FILTER: SearchFilter = { label: '' };

const toRequest = (payload: SearchPayload): SearchRequest =>
  typeof payload === 'string' ? { query: payload } : payload;

export const getQueryFromPayload = (payload: SearchPayload) => toRequest(payload).query;
export const getLocaleFromPayload = (payload: SearchPayload) => toRequest(payload).locale;
export const getFacetsFromPayload = (payload: SearchPayload) => toRequest(payload).facets ?? [];

export function getFiltersFromPayload(payload: SearchPayload) {
  const { filters } = toRequest(payload);
  return filters?.length ? filters : [DEFAULT_FILTER];
}
