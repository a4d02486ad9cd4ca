/*
 * Defines the actions for requesting the player's guide and for reporting the result. They carry
 * the same request and response types as the main guide, but the prefix in their type strings
 * keeps the two apart.
 */
import type { EPGRequest, EPGResponse } from '@/api/epg';
import { type ActionOf, createAction } from '@/store/createAction';

export const EPGPlayerActionTypes = {
  FETCH_REQUEST: '[EPGPlayer] FETCH_REQUEST',
  FETCH_SUCCESS: '[EPGPlayer] FETCH_SUCCESS',
  FETCH_FAILURE: '[EPGPlayer] FETCH_FAILURE',
} as const;

export const EPGPlayerActions = {
  fetchRequest: (request: EPGRequest) => createAction(EPGPlayerActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (response: EPGResponse) =>
    createAction(EPGPlayerActionTypes.FETCH_SUCCESS, response),
  fetchFailure: () => createAction(EPGPlayerActionTypes.FETCH_FAILURE),
};
export type EPGPlayerAction = ActionOf<typeof EPGPlayerActions>;
