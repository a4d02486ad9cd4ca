/*
 * Defines the actions with which a session's adjacent videos are requested, stored, marked as
 * failed or emptied; the reducer and the watcher share them.
 */
import type { UpNextRequest, UpNextResponse } from '@/api/upNext';
import { type ActionOf, createAction } from '@/store/createAction';

export const UpNextActionTypes = {
  FETCH_REQUEST: '[UpNext] FETCH_REQUEST',
  FETCH_SUCCESS: '[UpNext] FETCH_SUCCESS',
  FETCH_FAILURE: '[UpNext] FETCH_FAILURE',
  EMPTY: '[UpNext] EMPTY',
} as const;

export const UpNextActions = {
  fetchRequest: (request: UpNextRequest) => createAction(UpNextActionTypes.FETCH_REQUEST, request),
  // The request's sessionId is added to the response because the reducer files the lists under it.
  fetchSuccess: (response: UpNextResponse & Pick<UpNextRequest, 'sessionId'>) =>
    createAction(UpNextActionTypes.FETCH_SUCCESS, response),
  fetchFailure: (request: UpNextRequest) => createAction(UpNextActionTypes.FETCH_FAILURE, request),
  empty: () => createAction(UpNextActionTypes.EMPTY),
};
export type UpNextAction = ActionOf<typeof UpNextActions>;
