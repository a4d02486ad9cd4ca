import type { BasketballMatchUpState } from './types';

const initialState: BasketballMatchUpState = {
  data: {},
  isFetching: true,
  error: false,
};

export const basketballMatchUpReducer = (state = initialState) => state;
