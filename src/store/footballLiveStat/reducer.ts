import type { FootballLiveStatState } from './types';

export const footballLiveStatInitialState: FootballLiveStatState = {
  isFetching: false,
  error: false,
  data: {},
};

export const footballLiveStatReducer = (state = footballLiveStatInitialState) => state;
