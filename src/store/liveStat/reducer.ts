import type { LiveStatState } from './types';

export const liveStatInitialState: LiveStatState = {
  eventIds: [],
  events: {},
  isFetching: true,
  error: false,
  currentEvent: null,
  currentStat: null,
};

export const liveStatReducer = (state = liveStatInitialState) => state;
