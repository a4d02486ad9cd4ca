/*
 * Defines the actions of a paged list of upcoming events. The first page and a next page have
 * separate types because the reducer replaces the stored keys for one and extends them for the
 * other.
 */
import type { UpcomingPage, UpcomingRequest } from '@/api/upcoming';
import { type ActionOf, createAction } from '@/store/createAction';

export const UpcomingActionTypes = {
  FETCH_REQUEST: '[Upcoming] FETCH_REQUEST',
  FETCH_SUCCESS: '[Upcoming] FETCH_SUCCESS',
  FETCH_FAILURE: '[Upcoming] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[Upcoming] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[Upcoming] FETCH_NEXT_PAGE_SUCCESS',
  EMPTY_UPCOMING_EVENTS: '[Upcoming] EMPTY_UPCOMING_EVENTS',
} as const;

export const UpcomingActions = {
  fetchRequest: (request: UpcomingRequest) =>
    createAction(UpcomingActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (page: UpcomingPage) => createAction(UpcomingActionTypes.FETCH_SUCCESS, page),
  // It has no payload, so the state can record that a request failed but not why.
  fetchFailure: () => createAction(UpcomingActionTypes.FETCH_FAILURE),

  fetchNextPageRequest: (request: UpcomingRequest) =>
    createAction(UpcomingActionTypes.FETCH_NEXT_PAGE_REQUEST, request),
  fetchNextPageSuccess: (page: UpcomingPage) =>
    createAction(UpcomingActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),

  emptyUpcomingEvents: () => createAction(UpcomingActionTypes.EMPTY_UPCOMING_EVENTS),
};
export type UpcomingAction = ActionOf<typeof UpcomingActions>;
