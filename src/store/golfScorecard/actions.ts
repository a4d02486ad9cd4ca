/*
 * Defines the scorecard actions: their type strings, the creators that attach the payloads, and
 * the union of the results for the reducer.
 */
import type { GolfPlayerScorecard, GolfScorecardMessage, GolfScorecardParams } from '@/api/golf';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * Without "as const" the types would widen to string, and a switch on them could no longer narrow
 * the payload.
 */
export const GolfScorecardActionTypes = {
  EMPTY: '[Golf Scorecard] EMPTY',
  FETCH_REQUEST: '[Golf Scorecard] FETCH_REQUEST',
  FETCH_SUCCESS: '[Golf Scorecard] FETCH_SUCCESS',
  FETCH_FAILURE: '[Golf Scorecard] FETCH_FAILURE',
  LIVE_UPDATE: '[Golf Scorecard] LIVE_UPDATE',
  SET_SELECTED_PLAYER_EXID: '[Golf Scorecard] SET_SELECTED_PLAYER_EXID',
} as const;

const Types = GolfScorecardActionTypes;

export const GolfScorecardActions = {
  empty: () => createAction(Types.EMPTY),
  fetch: (params: GolfScorecardParams) => createAction(Types.FETCH_REQUEST, params),
  fetchSuccess: (scorecard: GolfPlayerScorecard) => createAction(Types.FETCH_SUCCESS, scorecard),
  fetchFailure: () => createAction(Types.FETCH_FAILURE),
  // The message type is extended by the tournament, because the reducer needs both ids to find the
  // scorecard.
  liveUpdate: (message: GolfScorecardMessage & { tournamentExid: string }) =>
    createAction(Types.LIVE_UPDATE, message),
  // Null means that no player is selected.
  setSelectedPlayerExid: (playerExid: string | null) =>
    createAction(Types.SET_SELECTED_PLAYER_EXID, playerExid),
};
export type GolfScorecardAction = ActionOf<typeof GolfScorecardActions>;
