import { type SeasonAction, SeasonActionTypes } from './actions';
import { SeasonTransformers } from './transformers';
import type { SeasonState } from './types';

const initialState: SeasonState = {
  isFetching: false,
  isFetchingNext: false,
  error: false,
  data: {},
  ids: [],
};

export function seasonReducer(state = initialState, action: SeasonAction): SeasonState {
  switch (action.type) {
    case SeasonActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, isFetchingNext: false, error: false };
    case SeasonActionTypes.FETCH_NEXT_REQUEST:
      return { ...state, isFetching: false, isFetchingNext: true, error: false };
    case SeasonActionTypes.FETCH_SUCCESS:
    case SeasonActionTypes.FETCH_NEXT_SUCCESS: {
      const isNextPage = action.type === SeasonActionTypes.FETCH_NEXT_SUCCESS;
      return {
        ...SeasonTransformers.normalize(action.payload, state, isNextPage),
        isFetching: false,
        isFetchingNext: false,
        error: false,
      };
    }
    case SeasonActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, isFetchingNext: false, error: true };
    default:
      return state;
  }
}
