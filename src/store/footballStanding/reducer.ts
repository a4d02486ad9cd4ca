/*
 * Keeps full tables, match tables and their shared rows in one state with one pair of load flags.
 * The transformers compute the new tables, and the reducer then restores the parts that the other
 * kind of fetch owns.
 */
import { keepUnchanged } from '@/utils/merge';
import { type FootballStandingAction, FootballStandingActionTypes } from './actions';
import { FootballStandingTransformers } from './listedTables';
import type { FootballStandingState } from './types';

const initialState: FootballStandingState = {
  isFetching: false,
  error: false,
  standings: {},
  teamStandings: {},
  ids: [],
  matchStandingIds: [],
};

const { normalizeData, normalizeSingleMatchData, normalizeTeamStanding } =
  FootballStandingTransformers;
const settled = { isFetching: false, error: false };

export function footballStandingReducer(
  state = initialState,
  action: FootballStandingAction,
): FootballStandingState {
  switch (action.type) {
    case FootballStandingActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case FootballStandingActionTypes.FETCH_SUCCESS: {
      const { ids, matchStandingIds } = state;
      const tables = normalizeData(state, action.payload);
      // Stored tables not listed in ids came from matches. They are put back because a full fetch
      // returns just its own tables: with ids of 8, MATCH.9.Final is carried over and 8 is not.
      const matchTables = Object.entries(state.standings).filter(([id]) => !ids.includes(id));
      const standings = { ...tables.standings, ...Object.fromEntries(matchTables) };
      return keepUnchanged(state, { ...state, ...tables, ...settled, standings, matchStandingIds });
    }
    case FootballStandingActionTypes.FETCH_SINGLE_MATCH_SUCCESS: {
      const tables = normalizeSingleMatchData(state, action.payload);
      const matchCompetitionId = action.payload.competition.competitionRef?.id;
      // The transformer has added the match's ids to ids, so the old list is restored to keep them
      // out of getData. The competition is stored even if no table qualified, which makes the
      // selector return an empty list.
      return keepUnchanged(state, { ...tables, ...settled, ids: state.ids, matchCompetitionId });
    }
    case FootballStandingActionTypes.UPDATE_TEAM: {
      const row = normalizeTeamStanding(action.payload);
      return keepUnchanged(state, {
        ...state,
        teamStandings: { ...state.teamStandings, [row.id]: row },
      });
    }
    case FootballStandingActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}
