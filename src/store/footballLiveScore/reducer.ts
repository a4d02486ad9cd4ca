import type { FootballLiveScoreState } from './types';

export const footballLiveScoreInitialState: FootballLiveScoreState = {
  ids: [],
  competitions: {},
  matches: {},
};

export const footballLiveScoreReducer = (state = footballLiveScoreInitialState) => state;
