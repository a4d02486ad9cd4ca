import { type EPGAction, EPGActionTypes } from './actions';
import { mergePage, noChannels, toPage } from './mergePage';
import type { EPGState } from './types';

const IDLE = { isFetching: false, isFetchingNextProgrammes: false, isFetchingNextChannels: false };
const FETCHED = { ...IDLE, emptied: false, error: false };

const initialState: EPGState = { ...noChannels, ...FETCHED };

export function epgReducer(state = initialState, action: EPGAction): EPGState {
  switch (action.type) {
    case EPGActionTypes.RELOAD:
      return { ...initialState, emptied: true };
    case EPGActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, isFetchingNextChannels: false, error: false };
    case EPGActionTypes.FETCH_SUCCESS:
      return { ...state, ...toPage(action.payload), emptied: false };
    case EPGActionTypes.FETCH_NEXT_CHANNEL_REQUEST:
      return { ...state, isFetchingNextChannels: !state.isFetching };
    case EPGActionTypes.FETCH_NEXT_PROGRAMME_REQUEST:
      return { ...state, isFetchingNextProgrammes: true, error: false };
    case EPGActionTypes.FETCH_NEXT_CHANNEL_SUCCESS: {
      const page = toPage(action.payload);
      return { ...page, ...mergePage(state, page), ...FETCHED };
    }
    case EPGActionTypes.FETCH_NEXT_PROGRAMME_SUCCESS:
      // The error stays, because another day that was requested at the same time may have failed.
      return { ...state, ...mergePage(state, toPage(action.payload)), ...IDLE, emptied: false };
    case EPGActionTypes.FETCH_FAILURE:
      return { ...state, ...IDLE, error: true };
    default:
      return state;
  }
}
