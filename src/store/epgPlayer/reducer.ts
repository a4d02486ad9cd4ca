/*
 * Holds the player's guide, starting from noChannels. A request or a failure changes only the two
 * status flags, so the channels loaded before stay readable.
 */
import { noChannels, toPage } from '@/store/epg/pages';
import { type EPGPlayerAction, EPGPlayerActionTypes } from './actions';
import type { EPGPlayerState } from './types';

export function epgPlayerReducer(state = noChannels, action: EPGPlayerAction): EPGPlayerState {
  switch (action.type) {
    case EPGPlayerActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case EPGPlayerActionTypes.FETCH_SUCCESS:
      // The old state is not passed on, so a response replaces everything.
      return toPage(action.payload);
    case EPGPlayerActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}
