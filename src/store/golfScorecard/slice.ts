/*
 * Holds everything the store needs for scorecards: actions, reducer and selectors. A request marks
 * the player's record as on its way, and the response is stored under a key made of tournament and
 * player. Live messages then refresh the rounds of the selected player's scorecard. The status
 * helpers get the player's id at each stage, so request, success and failure must name the same
 * player.
 */
import type { GolfPlayerScorecard, GolfScorecardMessage, GolfScorecardParams } from '@/api/golf';
import { type ActionOf, createAction } from '@/store/createAction';
import { failed, loaded, type RecordStatus, requested } from '@/store/recordStatus';
import type { RootState } from '@/store/slices';
import { keepUnchanged } from '@/utils/merge';

export interface GolfScorecardState extends RecordStatus {
  /** Keyed by "<tournamentId>_<playerId>". */
  data: Record<string, GolfPlayerScorecard>;
  /** The player whose leaderboard row is expanded. */
  selectedPlayerExid: string | null;
}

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
  // Takes the same parameters as the request, so the reducer can tell whose scorecard failed.
  fetchFailure: (params: GolfScorecardParams) => createAction(Types.FETCH_FAILURE, params),
  // The tournament is added to the message because the key of a scorecard needs it.
  liveUpdate: (message: GolfScorecardMessage & { tournamentExid: string }) =>
    createAction(Types.LIVE_UPDATE, message),
  setSelectedPlayerExid: (playerExid: string | null) =>
    createAction(Types.SET_SELECTED_PLAYER_EXID, playerExid),
};
export type GolfScorecardAction = ActionOf<typeof GolfScorecardActions>;

const initialState: GolfScorecardState = {
  data: {},
  isFetching: false,
  error: false,
  selectedPlayerExid: null,
};

/**
 * For example, "t1" and "p7" give "t1_p7". The reducer and getScorecard both depend on this form.
 */
export const getScorecardKey = (tournamentExid: string, playerExid: string) =>
  `${tournamentExid}_${playerExid}`;

export function golfScorecardReducer(
  state = initialState,
  action: GolfScorecardAction,
): GolfScorecardState {
  switch (action.type) {
    case Types.EMPTY:
      // Only the scorecards go. The status and the selected player survive.
      return { ...state, data: {} };
    case Types.FETCH_REQUEST:
      return { ...state, ...requested(action.payload.playerExid, state) };
    case Types.FETCH_SUCCESS: {
      const { tournamentRef, playerRef } = action.payload;
      // The key comes from the references in the payload, which the saga sets to the requested
      // ids. With other ids, getScorecard would not find the result.
      const key = getScorecardKey(tournamentRef.id, playerRef.id);
      // The scorecard forgets the chosen hole when it gets another list of holes.
      const data = { ...state.data, [key]: keepUnchanged(state.data[key], action.payload) };
      return { ...state, data, ...loaded(playerRef.id, state) };
    }
    case Types.FETCH_FAILURE:
      return { ...state, ...failed(action.payload.playerExid, state) };
    case Types.LIVE_UPDATE: {
      const { tournamentExid, externalSources, rounds } = action.payload;
      // A message names its player in the first external source. If there is none, the id is
      // undefined and never equals the selection, which is a string or null.
      const playerExid = externalSources[0]?.id;
      if (playerExid !== state.selectedPlayerExid) return state;
      const key = getScorecardKey(tournamentExid, playerExid);
      const stored = state.data[key];
      // Only the rounds come from the message, and the other fields stay as fetched. Without a
      // stored scorecard this is undefined, and the state is returned as it was.
      const scorecard = stored && keepUnchanged(stored, { ...stored, rounds });
      return scorecard ? { ...state, data: { ...state.data, [key]: scorecard } } : state;
    }
    case Types.SET_SELECTED_PLAYER_EXID:
      return { ...state, selectedPlayerExid: action.payload };
    default:
      return state;
  }
}

const getState = (state: RootState) => state.golfScorecard;
const getScorecard = (state: RootState, tournamentExid: string, playerExid: string) =>
  getState(state).data[getScorecardKey(tournamentExid, playerExid)];
const getScorecardSelectedPlayerExid = (state: RootState) => getState(state).selectedPlayerExid;

export const GolfScorecardSelectors = {
  getState,
  getScorecard,
  getScorecardSelectedPlayerExid,

  // These selectors return stored values without building new objects, so the factories can share
  // one function among all callers.
  makeGetState: () => getState,
  makeGetScorecard: () => getScorecard,
  makeGetScorecardSelectedPlayerExid: () => getScorecardSelectedPlayerExid,
};
