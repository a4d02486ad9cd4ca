import { type ActionOf, createAction } from '@/store/createAction';
import type { SearchItems, SearchNextPageRequest, SearchRequest, SearchResult } from './types';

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
  fetchSearchSuccess: (payload: { query: string; results: SearchResult[]; data: SearchItems }) =>
    createAction(SearchActionTypes.FETCH_SEARCH_SUCCESS, payload),
  fetchSearchFailure: (query: string) =>
    createAction(SearchActionTypes.FETCH_SEARCH_FAILURE, query),

  fetchSearchNextPageRequest: (request: SearchNextPageRequest) =>
    createAction(SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_REQUEST, request),
  fetchSearchNextPageSuccess: (payload: { result: SearchResult; data: SearchItems }) =>
    createAction(SearchActionTypes.FETCH_SEARCH_NEXT_PAGE_SUCCESS, payload),
};
export type SearchAction = ActionOf<typeof SearchActions>;
