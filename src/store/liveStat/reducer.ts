import type { LiveStatState } from './types';

const initialState: LiveStatState = {
  eventIds: [],
  events: {},
  isFetching: true,
  error: false,
  currentEvent: null,
  currentStat: null,
};

export const liveStatReducer = (state = initialState) => state;
