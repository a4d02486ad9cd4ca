/*
 * Stores scorecards by tournament and player, with one set of flags for all of them. A fetch adds
 * a whole scorecard, while a live message only replaces the rounds of a stored one.
 */
import { type GolfScorecardAction, GolfScorecardActionTypes as Types } from './actions';
import type { GolfScorecardState } from './types';

const initialState: GolfScorecardState = {
  data: {},
  isFetching: false,
  error: false,
  selectedPlayerExid: null,
};

/**
 * Tournament "t1" and player "p7" give "t1_p7". Writers and readers must both build the key here.
 */
export const getScorecardKey = (tournamentExid: string, playerExid: string) =>
  `${tournamentExid}_${playerExid}`;

export function golfScorecardReducer(
  state = initialState,
  action: GolfScorecardAction,
): GolfScorecardState {
  switch (action.type) {
    case Types.EMPTY:
      // The flags and the selected player stay as they are.
      return { ...state, data: {} };
    case Types.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case Types.FETCH_SUCCESS: {
      const { tournamentRef, playerRef } = action.payload;
      const data = {
        ...state.data,
        [getScorecardKey(tournamentRef.id, playerRef.id)]: action.payload,
      };
      return { ...state, data, isFetching: false, error: false };
    }
    case Types.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    case Types.LIVE_UPDATE: {
      const { tournamentExid, externalSources, rounds } = action.payload;
      const playerExid = externalSources[0]?.id;
      // Messages for other players are dropped, and so are those without a source or those that
      // come while nobody is selected.
      if (playerExid !== state.selectedPlayerExid) return state;
      const key = getScorecardKey(tournamentExid, playerExid);
      const stored = state.data[key];
      // A message has too little to create a scorecard, so one for an unknown key changes nothing.
      return stored ? { ...state, data: { ...state.data, [key]: { ...stored, rounds } } } : state;
    }
    case Types.SET_SELECTED_PLAYER_EXID:
      return { ...state, selectedPlayerExid: action.payload };
    default:
      return state;
  }
}
