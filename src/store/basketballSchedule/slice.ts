/*
 * Holds the schedule store: state types, actions, reducer and selectors, with one entry per day. A
 * fetch empties the day's entry and marks it as loading, while a refresh leaves it alone until the
 * result arrives. Both end in the same success or failure action.
 */
import type { BasketballScheduleGame } from '@/api/basketball';
import { type ActionOf, createAction } from '@/store/createAction';
import type { RootState } from '@/store/slices';

export interface BasketballScheduleDay {
  isFetching: boolean;
  error: boolean;
  /**
   * Absent from a fetch request until its success. An empty array is a loaded day without games.
   */
  data?: BasketballScheduleGame[];
  /**
   * Set together with the games, in milliseconds since the epoch.
   */
  fetchedAt?: number;
}

/** By day, as in "2026-03-28". */
export type BasketballScheduleState = Record<string, BasketballScheduleDay>;

export const BasketballScheduleActionTypes = {
  FETCH_REQUEST: '[BasketballSchedule] FETCH_REQUEST',
  FETCH_SUCCESS: '[BasketballSchedule] FETCH_SUCCESS',
  FETCH_FAILURE: '[BasketballSchedule] FETCH_FAILURE',
  REFRESH_REQUEST: '[BasketballSchedule] REFRESH_REQUEST',
} as const;

const Types = BasketballScheduleActionTypes;

export const BasketballScheduleActions = {
  fetch: (payload: { gameDate: string }) => createAction(Types.FETCH_REQUEST, payload),
  fetchSuccess: (payload: {
    games: BasketballScheduleGame[];
    gameDate: string;
    fetchedAt: number;
  }) => createAction(Types.FETCH_SUCCESS, payload),
  // The reducer records only that the day failed, not the error itself.
  fetchFailure: (payload: { error: unknown; gameDate: string }) =>
    createAction(Types.FETCH_FAILURE, payload),
  /** Replaces a day's games without showing a loader in the meantime. */
  refresh: (payload: { gameDate: string }) => createAction(Types.REFRESH_REQUEST, payload),
};
export type BasketballScheduleAction = ActionOf<typeof BasketballScheduleActions>;

export function basketballScheduleReducer(
  state: BasketballScheduleState = {},
  action: BasketballScheduleAction,
): BasketballScheduleState {
  switch (action.type) {
    case Types.FETCH_REQUEST:
      // The entry is replaced, not merged, which drops the earlier games and their fetchedAt.
      return { ...state, [action.payload.gameDate]: { isFetching: true, error: false } };
    case Types.FETCH_SUCCESS: {
      const { gameDate, games, fetchedAt } = action.payload;
      return { ...state, [gameDate]: { isFetching: false, error: false, data: games, fetchedAt } };
    }
    case Types.FETCH_FAILURE: {
      const { gameDate } = action.payload;
      // The spread matters after a failed refresh: a day with 5 games keeps them and their
      // fetchedAt, and only error turns true. After a failed fetch there are no games left to
      // keep.
      return { ...state, [gameDate]: { ...state[gameDate], isFetching: false, error: true } };
    }
    // A refresh request ends here, so the state stays the same object and the day's games remain.
    default:
      return state;
  }
}

const getState = (state: RootState) => state.basketballSchedule;
const getGameDay = (state: RootState, gameDate: string) => getState(state)[gameDate];

export const BasketballScheduleSelector = {
  getState,
  getGameDay,

  makeGetState: () => getState,
  makeGetGameDay: () => getGameDay,
};
