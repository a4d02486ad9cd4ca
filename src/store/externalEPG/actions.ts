/*
 * Defines the actions of the external guide, with separate requests and successes for the first
 * page and for further ones. The reducer needs that difference: a first page replaces the list,
 * while a next page is appended to it.
 */
import type { ExternalEPGRequest, ExternalEPGResponse } from '@/api/externalEPG';
import { type ActionOf, createAction } from '@/store/createAction';

export const ExternalEPGActionTypes = {
  FETCH_REQUEST: '[External EPG] FETCH_REQUEST',
  FETCH_SUCCESS: '[External EPG] FETCH_SUCCESS',
  FETCH_FAILURE: '[External EPG] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[External EPG] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[External EPG] FETCH_NEXT_PAGE_SUCCESS',
} as const;

export const ExternalEPGActions = {
  fetchRequest: (request: ExternalEPGRequest) =>
    createAction(ExternalEPGActionTypes.FETCH_REQUEST, request),
  // Carries the same response type as fetchNextPageSuccess, so the action type alone tells the
  // reducer whether to append.
  fetchSuccess: (response: ExternalEPGResponse) =>
    createAction(ExternalEPGActionTypes.FETCH_SUCCESS, response),
  /** Also reports a failed next page. */
  fetchFailure: () => createAction(ExternalEPGActionTypes.FETCH_FAILURE),
  // Unlike fetchRequest, this leaves the stored guide id and time range untouched, whatever the
  // request contains.
  fetchNextPageRequest: (request: ExternalEPGRequest) =>
    createAction(ExternalEPGActionTypes.FETCH_NEXT_PAGE_REQUEST, request),
  fetchNextPageSuccess: (response: ExternalEPGResponse) =>
    createAction(ExternalEPGActionTypes.FETCH_NEXT_PAGE_SUCCESS, response),
};
export type ExternalEPGAction = ActionOf<typeof ExternalEPGActions>;
