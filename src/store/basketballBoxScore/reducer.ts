import type { BasketballBoxScoreState } from './types';

const initialState: BasketballBoxScoreState = {
  data: {},
  isFetching: true,
  error: false,
};

export const basketballBoxScoreReducer = (state = initialState) => state;
