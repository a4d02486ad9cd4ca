/*
 * Stores the loaded fighter profiles with their loading and error flags. A new request keeps the
 * old profiles until its result arrives.
 */
import { type FighterProfileAction, FighterProfileActionTypes } from './actions';
import type { FighterProfileState } from './types';

const initialState: FighterProfileState = {
  data: null,
  isFetching: true,
  error: false,
};

export function fighterProfileReducers(
  state = initialState,
  action: FighterProfileAction,
): FighterProfileState {
  switch (action.type) {
    case FighterProfileActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case FighterProfileActionTypes.FETCH_SUCCESS:
      return { data: action.payload, isFetching: false, error: false };
    case FighterProfileActionTypes.FETCH_FAILURE:
      // A failure drops the profiles, so those of an earlier request cannot pass for the result.
      return { data: null, isFetching: false, error: true };
    case FighterProfileActionTypes.EMPTY:
      // This sets isFetching to true again, as before the first request.
      return initialState;
    default:
      return state;
  }
}
