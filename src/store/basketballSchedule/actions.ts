/*
 * Defines the actions that load the games of one day. Each carries gameDate, the key of the day's
 * entry, so results of several days do not mix when their requests overlap.
 */
import type { BasketballScheduleGame } from '@/api/basketball';
import { type ActionOf, createAction } from '@/store/createAction';

export const BasketballScheduleActionTypes = {
  FETCH_REQUEST: '[BasketballSchedule] FETCH_REQUEST',
  FETCH_SUCCESS: '[BasketballSchedule] FETCH_SUCCESS',
  FETCH_FAILURE: '[BasketballSchedule] FETCH_FAILURE',
} as const;

export const BasketballScheduleActions = {
  fetch: (payload: { gameDate: string }) =>
    createAction(BasketballScheduleActionTypes.FETCH_REQUEST, payload),
  fetchSuccess: (payload: {
    games: BasketballScheduleGame[];
    gameDate: string;
    /**
     * Milliseconds since the epoch, as the saga takes it from Date.now().
     */
    fetchedAt: number;
  }) => createAction(BasketballScheduleActionTypes.FETCH_SUCCESS, payload),
  fetchFailure: (payload: { error: unknown; gameDate: string }) =>
    createAction(BasketballScheduleActionTypes.FETCH_FAILURE, payload),
};
export type BasketballScheduleAction = ActionOf<typeof BasketballScheduleActions>;
