/*
 * Bundles the request type, state, actions and reducer for loading fighter profiles. A fetch
 * action stores its request and marks the state as loading; success or failure then ends the
 * loading, and the request stays readable beside the result. Emptying returns to the initial
 * state, request included.
 */
import type { FighterProfile } from '@/api/athlete';
import type { ContentId } from '@/api/contentModel';
import { type ActionOf, createAction } from '@/store/createAction';

export interface FighterProfileRequest {
  fighterId1: ContentId;
  fighterId2: ContentId;
  withExternalIds?: boolean;
}

export interface FighterProfileState {
  /**
   * Null before the first success, after a failure and after emptying. During a repeated request
   * it still holds the earlier profiles.
   */
  data: FighterProfile[] | null;
  /** The latest request. */
  request?: FighterProfileRequest;
  /** A request is running, or none has been sent yet. */
  isFetching: boolean;
  /**
   * True only from a failure until the next request, success or emptying.
   */
  error: boolean;
}

export const FighterProfileActionTypes = {
  FETCH_REQUEST: '[Fighter Profiles] FETCH_REQUEST',
  FETCH_SUCCESS: '[Fighter Profiles] FETCH_SUCCESS',
  FETCH_FAILURE: '[Fighter Profiles] FETCH_FAILURE',
  EMPTY: '[Fighter Profiles] EMPTY',
} as const;

export const FighterProfileActions = {
  fetch: (request: FighterProfileRequest) =>
    createAction(FighterProfileActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (profiles: FighterProfile[]) =>
    createAction(FighterProfileActionTypes.FETCH_SUCCESS, profiles),
  fetchFailure: () => createAction(FighterProfileActionTypes.FETCH_FAILURE),
  empty: () => createAction(FighterProfileActionTypes.EMPTY),
};
export type FighterProfileAction = ActionOf<typeof FighterProfileActions>;

/**
 * isFetching is true although nothing has been sent, so a screen can show its loader from the
 * first render.
 */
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
      // The request is replaced together with the flags, so until the response arrives, data can
      // belong to other fighters than request names.
      return { ...state, request: action.payload, isFetching: true, error: false };
    case FighterProfileActionTypes.FETCH_SUCCESS:
      return { ...state, data: action.payload, isFetching: false, error: false };
    case FighterProfileActionTypes.FETCH_FAILURE:
      // The spread keeps request, which still tells what failed to load.
      return { ...state, data: null, isFetching: false, error: true };
    case FighterProfileActionTypes.EMPTY:
      return initialState;
    default:
      return state;
  }
}
