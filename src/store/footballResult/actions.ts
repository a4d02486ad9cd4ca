import type { FootballPageParams, FootballResultsResponse } from '@/api/football';
import { type ActionOf, createAction } from '@/store/createAction';

export const FootballResultActionTypes = {
  FETCH_REQUEST: '[FootballResult] FETCH_REQUEST',
  FETCH_SUCCESS: '[FootballResult] FETCH_SUCCESS',
  FETCH_FAILURE: '[FootballResult] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[FootballResult] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[FootballResult] FETCH_NEXT_PAGE_SUCCESS',
} as const;

export const FootballResultActions = {
  fetchRequest: (params?: FootballPageParams) =>
    createAction(FootballResultActionTypes.FETCH_REQUEST, params),
  fetchSuccess: (page: FootballResultsResponse) =>
    createAction(FootballResultActionTypes.FETCH_SUCCESS, page),
  fetchFailure: () => createAction(FootballResultActionTypes.FETCH_FAILURE),
  fetchNextPageRequest: (params: FootballPageParams) =>
    createAction(FootballResultActionTypes.FETCH_NEXT_PAGE_REQUEST, params),
  fetchNextPageSuccess: (page: FootballResultsResponse) =>
    createAction(FootballResultActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),
};
export type FootballResultAction = ActionOf<typeof FootballResultActions>;
