/*
 * Keeps the list of events, one opened event and one opened fight, each with its own isFetching
 * and error flags. Requesting an event or a fight replaces the held one with bare flags, a success
 * stores the payload, and a failure keeps whatever was there. The refresh actions that the sagas
 * listen to have no case here, so the loaded data stays in place while a refresh runs.
 */
import { type LiveStatAction, LiveStatActionTypes } from './actions';
import { LiveStatTransformer } from './listedEvents';
import type { LiveStatState } from './types';

export const liveStatInitialState: LiveStatState = {
  eventIds: [],
  events: {},
  isFetching: true,
  error: false,
  currentEvent: null,
  currentStat: null,
};

/**
 * This same object is stored as currentEvent and as currentStat, so it must not be mutated.
 */
const FETCHING = { isFetching: true, error: false };
const FETCHED = { isFetching: false, error: false };
const FAILED = { isFetching: false, error: true };

const { normalizeEventsData, applyUpdate } = LiveStatTransformer;

export function liveStatReducer(
  state = liveStatInitialState,
  action: LiveStatAction,
): LiveStatState {
  switch (action.type) {
    case LiveStatActionTypes.FETCH_EVENTS_REQUEST:
      return { ...state, ...FETCHING };
    case LiveStatActionTypes.FETCH_EVENTS_SUCCESS:
      return { ...state, ...normalizeEventsData(action.payload), ...FETCHED };
    case LiveStatActionTypes.FETCH_EVENTS_FAILURE:
      return { ...state, ...FAILED };
    case LiveStatActionTypes.FETCH_EVENT_REQUEST:
      return { ...state, currentEvent: FETCHING };
    case LiveStatActionTypes.FETCH_EVENT_SUCCESS:
      // The flags are spread last so that no field of the payload can override them.
      return { ...state, currentEvent: { ...action.payload, ...FETCHED } };
    case LiveStatActionTypes.FETCH_EVENT_FAILURE:
      // After a failed refresh the loaded event is still there; after a failed first load only the
      // flags are. Spreading null adds nothing.
      return { ...state, currentEvent: { ...state.currentEvent, ...FAILED } };
    case LiveStatActionTypes.FETCH_FIGHT_REQUEST:
      return { ...state, currentStat: FETCHING };
    case LiveStatActionTypes.FETCH_FIGHT_SUCCESS:
      return { ...state, currentStat: { ...action.payload, ...FETCHED } };
    case LiveStatActionTypes.FETCH_FIGHT_FAILURE:
      return { ...state, currentStat: { ...state.currentStat, ...FAILED } };
    case LiveStatActionTypes.UPDATE_LIVE_STAT:
      return {
        ...state,
        currentStat: { ...applyUpdate(state.currentStat, action.payload.message), ...FETCHED },
      };
    default:
      return state;
  }
}
