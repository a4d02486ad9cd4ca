import type { FootballLiveStatState } from './types';

const initialState: FootballLiveStatState = {
  isFetching: false,
  error: false,
  data: {},
};

export const footballLiveStatReducer = (state = initialState) => state;
