import { type ActionOf, createAction } from '@/store/createAction';
import type { FoundItems, SearchNextPageRequest, SearchRequest, SearchResult } from './types';

export const SearchActionTypes = {
  EMPTY: '[Search] EMPTY',
  FETCH_SEARCH_REQUEST: '[Search] FETCH_REQUEST',
  FETCH_SEARCH_SUCCESS: '[Search] FETCH_SUCCESS',
  FETCH_SEARCH_FAILURE: '[Search] FETCH_FAILURE',
  FETCH_SEARCH_NEXT_PAGE_REQUEST: '[Search] FETCH_NEXT_PAGE_REQUEST',
  FETCH_SEARCH_NEXT_PAGE_SUCCESS: '[Search] FETCH_NEXT_PAGE_SUCCESS',
} as const;

export const SearchActions = {
  empty: () => createAction(SearchActionTypes.EMPTY),
  fetchSearchRequest: (request: SearchRequest | string) =>
    createAction(SearchActionTypes.FETCH_SEARCH_REQUEST, request),
  fetchSearchSuccess: (found: { query: string; results: SearchResult[]; data: FoundItems }) =>
    createAction(SearchActionTypes.FETCH_SEARCH_SUCCESS, found),
  fetchSearchFailure: (query: string) =>
    createAction(SearchActionTypes.FETCH_SEARCH_FAILURE, query),

  fetchSearchNextPageRequest: (request: SearchNextPageRequest) =>
    createAction(SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_REQUEST, request),
  fetchSearchNextPageSuccess: (found: { result: SearchResult; data: FoundItems }) =>
    createAction(SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_SUCCESS, found),
};
export type SearchAction = ActionOf<typeof SearchActions>;
