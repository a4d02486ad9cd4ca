/*
 * Supplies the parts from which a paged slice of matches is assembled: action types under a
 * prefix, action creators, a reducer and selectors. A page travels in a success action to the
 * reducer, which has the slice's normalizeData merge it and then resets the loading status. The
 * status rules themselves come from the shared paging helpers.
 */
import type { PagingInfo } from '@/api/contentModel';
import type { FootballMatchPage, FootballPageParams } from '@/api/football';
import { type ActionOf, createAction } from '@/store/createAction';
import { createListSelector } from '@/store/createListSelector';
import { union, uniqueBy } from '@/store/lists';
import {
  failPage,
  idleList,
  type ListStatus,
  requestFirstPage,
  requestNextPage,
} from '@/store/paging';
import type { RootState } from '@/store/slices';
import { keepUnchanged } from '@/utils/merge';

/** The state of the football fixtures and of the results. */
export interface PagedMatches<Match> extends ListStatus {
  /**
   * Holds the order of the list, while data holds the matches by the same ids.
   */
  ids: string[];
  data: Record<string, Match>;
  canFetchMore: boolean;
  /**
   * The cursor to send with the next request; it is undefined when the last page brought none.
   */
  lastSeen?: PagingInfo['lastSeen'];
}

/**
 * The prefix keeps the types of two slices apart, since every reducer in a Redux store sees every
 * action. For the prefix [X], the first type is "[X] FETCH_REQUEST".
 */
export const createActionTypes = <Prefix extends string>(prefix: Prefix) =>
  ({
    FETCH_REQUEST: `${prefix} FETCH_REQUEST`,
    FETCH_SUCCESS: `${prefix} FETCH_SUCCESS`,
    FETCH_FAILURE: `${prefix} FETCH_FAILURE`,
    FETCH_NEXT_PAGE_REQUEST: `${prefix} FETCH_NEXT_PAGE_REQUEST`,
    FETCH_NEXT_PAGE_SUCCESS: `${prefix} FETCH_NEXT_PAGE_SUCCESS`,
  }) as const;
export type PagedMatchesActionTypes = ReturnType<typeof createActionTypes<string>>;

/**
 * A first page and a next page have their own success actions, because one replaces the list and
 * the other extends it, but they share fetchFailure.
 */
export const createActions = <Page>(types: PagedMatchesActionTypes) => ({
  fetchRequest: (params?: FootballPageParams) => createAction(types.FETCH_REQUEST, params),
  fetchSuccess: (page: Page) => createAction(types.FETCH_SUCCESS, page),
  fetchFailure: () => createAction(types.FETCH_FAILURE),
  fetchNextPageRequest: (params: FootballPageParams) =>
    createAction(types.FETCH_NEXT_PAGE_REQUEST, params),
  fetchNextPageSuccess: (page: Page) => createAction(types.FETCH_NEXT_PAGE_SUCCESS, page),
});
export type PagedMatchesActions<Page> = ReturnType<typeof createActions<Page>>;
export type PagedMatchesAction<Page> = ActionOf<PagedMatchesActions<Page>>;

/** Appends the page, or replaces the list with it. A match that a page repeats is listed once. */
export function addMatchPage<Match extends { matchId: string }>(
  state: PagedMatches<Match>,
  page: FootballMatchPage<Match> | undefined,
  append: boolean,
): PagedMatches<Match> {
  // Without a page the same state object is returned, so the list, cursor and canFetchMore all
  // stay.
  if (!page) return state;
  const { matches, pagingResponse } = page;
  const entries = uniqueBy(matches, match => match.matchId).map(
    match => [match.matchId, match] as const,
  );
  // With 1 and 2 stored, appending a page of 4 and 2 gives the ids 1, 2, 4, and the data of 2
  // comes from the new page because it is spread last. Without append, spreading false adds
  // nothing and only the page remains. A page without paging information ends the list.
  return keepUnchanged(state, {
    ...state,
    ids: union(
      append ? state.ids : [],
      entries.map(([id]) => id),
    ),
    data: { ...(append && state.data), ...Object.fromEntries(entries) },
    canFetchMore: pagingResponse?.moreDataAvailable ?? false,
    lastSeen: pagingResponse?.lastSeen ?? undefined,
  });
}

/**
 * With never as the match type, this one object fits the state of any kind of match.
 */
export const initialState: PagedMatches<never> = {
  ...idleList,
  ids: [],
  data: {},
  canFetchMore: false,
};

export const createReducer =
  <Match, Page>(
    types: PagedMatchesActionTypes,
    normalizeData: (state: PagedMatches<Match>, page: Page, append: boolean) => PagedMatches<Match>,
  ) =>
  (
    state: PagedMatches<Match> = initialState,
    action: PagedMatchesAction<Page>,
  ): PagedMatches<Match> => {
    switch (action.type) {
      case types.FETCH_REQUEST:
        return requestFirstPage(state);
      case types.FETCH_NEXT_PAGE_REQUEST:
        return requestNextPage(state);
      case types.FETCH_SUCCESS:
        // The idle status is spread last so that it overrides the flags which normalizeData
        // carried over from the old state.
        return { ...normalizeData(state, action.payload, false), ...idleList };
      case types.FETCH_NEXT_PAGE_SUCCESS:
        // Appends whatever page arrives, so a request that a refresh has overtaken must be stopped
        // before its success is dispatched.
        return { ...normalizeData(state, action.payload, true), ...idleList };
      case types.FETCH_FAILURE:
        return failPage(state);
      default:
        return state;
    }
  };

export function createSelectors<Match>(getState: (state: RootState) => PagedMatches<Match>) {
  const getData = createListSelector(getState);
  return { getState, getData, makeGetState: () => getState, makeGetData: () => getData };
}
