import { type FootballResultAction, FootballResultActionTypes } from './actions';
import { FootballResultTransformers } from './transformers';
import type { FootballResultState } from './types';

const resultsInitialState: FootballResultState = {
  ids: [],
  data: {},
  error: false,
  isFetching: false,
  isFetchingNext: false,
  canFetchMore: false,
};

const { normalizeData } = FootballResultTransformers;

export function footballResultReducer(
  state = resultsInitialState,
  action: FootballResultAction,
): FootballResultState {
  switch (action.type) {
    case FootballResultActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case FootballResultActionTypes.FETCH_SUCCESS:
      return { ...normalizeData(state, action.payload, false), isFetching: false, error: false };
    case FootballResultActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, isFetchingNext: false, error: true };
    case FootballResultActionTypes.FETCH_NEXT_PAGE_REQUEST:
      return { ...state, isFetchingNext: true, error: false };
    case FootballResultActionTypes.FETCH_NEXT_PAGE_SUCCESS:
      return { ...normalizeData(state, action.payload, true), isFetchingNext: false, error: false };
    default:
      return state;
  }
}
