import { type FootballFixtureAction, FootballFixtureActionTypes } from './actions';
import { FootballFixtureTransformers } from './transformers';
import type { FootballFixtureState } from './types';

export const fixturesInitialState: FootballFixtureState = {
  ids: [],
  data: {},
  error: false,
  isFetching: false,
  isFetchingNext: false,
  canFetchMore: false,
};

const { normalizeData } = FootballFixtureTransformers;

export function footballFixtureReducer(
  state = fixturesInitialState,
  action: FootballFixtureAction,
): FootballFixtureState {
  switch (action.type) {
    case FootballFixtureActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case FootballFixtureActionTypes.FETCH_SUCCESS:
      return { ...normalizeData(state, action.payload, false), isFetching: false, error: false };
    case FootballFixtureActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, isFetchingNext: false, error: true };
    case FootballFixtureActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return { ...state, isFetchingNext: true, error: false };
    case FootballFixtureActionTypes.FETCH_NEXT_PAGE_SUCCESS:
      return { ...normalizeData(state, action.payload, true), isFetchingNext: false, error: false };
    default:
      return state;
  }
}
