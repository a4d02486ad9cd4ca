import type { FootballFixturesResponse, FootballPageParams } from '@/api/football';
import { type ActionOf, createAction } from '@/store/createAction';

export const FootballFixtureActionTypes = {
  FETCH_REQUEST: '[FootballFixture] FETCH_REQUEST',
  FETCH_SUCCESS: '[FootballFixture] FETCH_SUCCESS',
  FETCH_FAILURE: '[FootballFixture] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[FootballFixture] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[FootballFixture] FETCH_NEXT_PAGE_SUCCESS',
} as const;

export const FootballFixtureActions = {
  fetchRequest: (params?: FootballPageParams) =>
    createAction(FootballFixtureActionTypes.FETCH_REQUEST, params),
  fetchSuccess: (page: FootballFixturesResponse) =>
    createAction(FootballFixtureActionTypes.FETCH_SUCCESS, page),
  fetchFailure: () => createAction(FootballFixtureActionTypes.FETCH_FAILURE),
  fetchNextPageRequest: (params: FootballPageParams) =>
    createAction(FootballFixtureActionTypes.FETCH_NEXT_PAGE_REQUEST, params),
  fetchNextPageSuccess: (page: FootballFixturesResponse) =>
    createAction(FootballFixtureActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),
};
export type FootballFixtureAction = ActionOf<typeof FootballFixtureActions>;
