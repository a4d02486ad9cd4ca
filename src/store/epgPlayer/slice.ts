/*
 * Bundles the state type, actions, reducer and selectors of the player's guide. The state has the
 * shape that the main guide extends, and noChannels and toPage come from that guide too. A request
 * action sets the loading flag, and the success or failure action that follows clears it.
 */
import type { EPGRequest, EPGResponse } from '@/api/epg';
import { type ActionOf, createAction } from '@/store/createAction';
import { createListSelector } from '@/store/createListSelector';
import { noChannels, toPage } from '@/store/epg/mergePage';
import type { EPGChannelsState } from '@/store/epg/types';
import type { RootState } from '@/store/slices';

export type EPGPlayerState = EPGChannelsState;

export const EPGPlayerActionTypes = {
  FETCH_REQUEST: '[EPGPlayer] FETCH_REQUEST',
  FETCH_SUCCESS: '[EPGPlayer] FETCH_SUCCESS',
  FETCH_FAILURE: '[EPGPlayer] FETCH_FAILURE',
} as const;

export const EPGPlayerActions = {
  fetchRequest: (request: EPGRequest) => createAction(EPGPlayerActionTypes.FETCH_REQUEST, request),
  fetchSuccess: (response: EPGResponse) =>
    createAction(EPGPlayerActionTypes.FETCH_SUCCESS, response),
  fetchFailure: () => createAction(EPGPlayerActionTypes.FETCH_FAILURE),
};
export type EPGPlayerAction = ActionOf<typeof EPGPlayerActions>;

export function epgPlayerReducer(state = noChannels, action: EPGPlayerAction): EPGPlayerState {
  switch (action.type) {
    case EPGPlayerActionTypes.FETCH_REQUEST:
      // The error of an earlier attempt is cleared at once, while its channels stay until a
      // response arrives.
      return { ...state, isFetching: true, error: false };
    case EPGPlayerActionTypes.FETCH_SUCCESS:
      // toPage gets the response alone, so no channel of an earlier request survives.
      return toPage(action.payload);
    case EPGPlayerActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}

const getState = (state: RootState) => state.epgPlayer;
const getChannelArray = createListSelector(getState);

export const EPGPlayerSelectors = {
  getState,
  getChannelArray,
  // Each call returns the same selector, so callers share its result.
  makeGetState: () => getState,
  makeGetChannelArray: () => getChannelArray,
};
