/*
 * Builds the action types and action creators for a paged list of matches, so that several lists
 * can share one definition. Call createActionTypes with a prefix first and pass its result to
 * createActions.
 */
import type { FootballPageParams } from '@/api/football';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * Prefix '[A]' gives '[A] FETCH_REQUEST' and so on. Each list needs its own prefix, or its actions
 * would also match another list's types.
 */
export const createActionTypes = <Prefix extends string>(prefix: Prefix) =>
  ({
    FETCH_REQUEST: `${prefix} FETCH_REQUEST`,
    FETCH_SUCCESS: `${prefix} FETCH_SUCCESS`,
    FETCH_FAILURE: `${prefix} FETCH_FAILURE`,
    FETCH_NEXT_PAGE_REQUEST: `${prefix} FETCH_NEXT_PAGE_REQUEST`,
    FETCH_NEXT_PAGE_SUCCESS: `${prefix} FETCH_NEXT_PAGE_SUCCESS`,
  }) as const;
/**
 * With the prefix widened to string, this accepts the types of any list.
 */
export type PagedMatchesActionTypes = ReturnType<typeof createActionTypes<string>>;

export const createActions = <Page>(types: PagedMatchesActionTypes) => ({
  fetchRequest: (params?: FootballPageParams) => createAction(types.FETCH_REQUEST, params),
  fetchSuccess: (page: Page) => createAction(types.FETCH_SUCCESS, page),
  fetchFailure: () => createAction(types.FETCH_FAILURE),
  // Unlike the first request, this one can't omit its params.
  fetchNextPageRequest: (params: FootballPageParams) =>
    createAction(types.FETCH_NEXT_PAGE_REQUEST, params),
  fetchNextPageSuccess: (page: Page) => createAction(types.FETCH_NEXT_PAGE_SUCCESS, page),
});
export type PagedMatchesActions<Page> = ReturnType<typeof createActions<Page>>;
export type PagedMatchesAction<Page> = ActionOf<PagedMatchesActions<Page>>;
