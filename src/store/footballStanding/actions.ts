/*
 * Defines the actions that request, store and update football tables. Full tables and those of one
 * match have separate success actions, because the reducer merges them differently.
 */
import type { FootballFeedStanding, FootballFeedStandingEntry } from '@/api/football';
import { type ActionOf, createAction } from '@/store/createAction';
import type { MatchStandings } from './types';

export const FootballStandingActionTypes = {
  FETCH_REQUEST: '[FootballStanding] FETCH_REQUEST',
  FETCH_SUCCESS: '[FootballStanding] FETCH_SUCCESS',
  FETCH_SINGLE_MATCH_SUCCESS: '[FootballStanding] FETCH_SINGLE_MATCH_SUCCESS',
  UPDATE_TEAM: '[FootballStanding] UPDATE_TEAM',
  FETCH_FAILURE: '[FootballStanding] FETCH_FAILURE',
} as const;

export const FootballStandingActions = {
  fetchRequest: () => createAction(FootballStandingActionTypes.FETCH_REQUEST),
  // The payload may be undefined: the reducer then keeps the tables it has and just ends the
  // loading state.
  fetchSuccess: (standings: FootballFeedStanding[] | undefined) =>
    createAction(FootballStandingActionTypes.FETCH_SUCCESS, standings),
  fetchSingleMatchSuccess: (payload: MatchStandings) =>
    createAction(FootballStandingActionTypes.FETCH_SINGLE_MATCH_SUCCESS, payload),
  // Takes a whole feed row, which replaces the stored row of the same id.
  updateTeam: (row: FootballFeedStandingEntry) =>
    createAction(FootballStandingActionTypes.UPDATE_TEAM, row),
  fetchFailure: () => createAction(FootballStandingActionTypes.FETCH_FAILURE),
};
export type FootballStandingAction = ActionOf<typeof FootballStandingActions>;
