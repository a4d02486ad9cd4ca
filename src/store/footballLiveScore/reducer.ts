import type { FootballLiveScoreState } from './types';

const initialState: FootballLiveScoreState = {
  ids: [],
  competitions: {},
  matches: {},
};

export const footballLiveScoreReducer = (state = initialState) => state;
