import { type SeriesAction, SeriesActionTypes } from './actions';
import { SeriesTransformers } from './transformers';
import type { SeriesState } from './types';

const initialState: SeriesState = {
  isFetching: false,
  isFetchingNext: false,
  error: false,
  data: {},
  ids: [],
};

export function seriesReducer(state = initialState, action: SeriesAction): SeriesState {
  switch (action.type) {
    case SeriesActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, isFetchingNext: false, error: false };
    case SeriesActionTypes.FETCH_NEXT_REQUEST:
      return { ...state, isFetching: false, isFetchingNext: true, error: false };
    case SeriesActionTypes.FETCH_SUCCESS:
    case SeriesActionTypes.FETCH_NEXT_SUCCESS: {
      const isNextPage = action.type === SeriesActionTypes.FETCH_NEXT_SUCCESS;
      return {
        ...SeriesTransformers.normalize(action.payload, state, isNextPage),
        isFetching: false,
        isFetchingNext: false,
        error: false,
      };
    }
    case SeriesActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, isFetchingNext: false, error: true };
    default:
      return state;
  }
}
