import { type ActionOf, createAction } from '../createAction';

export const LiveEventActionTypes = {
  FETCH_REQUEST: '[LiveEvent] FETCH_REQUEST',
} as const;

export const LiveEventActions = {
  fetchRequest: (request: { rpp: number }) =>
    createAction(LiveEventActionTypes.FETCH_REQUEST, request),
};
export type LiveEventAction = ActionOf<typeof LiveEventActions>;
