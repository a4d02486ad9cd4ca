/*
 * Keeps one entry per day and leaves the other days alone when one changes.
 */
import { type BasketballScheduleAction, BasketballScheduleActionTypes as Types } from './actions';
import type { BasketballScheduleState } from './types';

export function basketballScheduleReducer(
  state: BasketballScheduleState = {},
  action: BasketballScheduleAction,
): BasketballScheduleState {
  switch (action.type) {
    case Types.FETCH_REQUEST:
      // The new entry has no data, so earlier games of the day are gone until a success.
      return { ...state, [action.payload.gameDate]: { isFetching: true, error: false } };
    case Types.FETCH_SUCCESS: {
      const { gameDate, games, fetchedAt } = action.payload;
      return { ...state, [gameDate]: { isFetching: false, error: false, data: games, fetchedAt } };
    }
    case Types.FETCH_FAILURE: {
      const { gameDate } = action.payload;
      // Spreading a missing entry adds nothing, so a failure for an unknown day still gives a
      // valid entry.
      return { ...state, [gameDate]: { ...state[gameDate], isFetching: false, error: true } };
    }
    default:
      return state;
  }
}
