import type { BasketballBoxScoreState } from './types';

export const basketballBoxScoreInitialState: BasketballBoxScoreState = {
  data: {},
  isFetching: true,
  error: false,
};

export const basketballBoxScoreReducer = (state = basketballBoxScoreInitialState) => state;
