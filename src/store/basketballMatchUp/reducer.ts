import type { BasketballMatchUpState } from './types';

export const basketballMatchUpInitialState: BasketballMatchUpState = {
  data: {},
  isFetching: true,
  error: false,
};

export const basketballMatchUpReducer = (state = basketballMatchUpInitialState) => state;
