import type { BasketballPlayByPlayState } from './types';

const initialState: BasketballPlayByPlayState = {
  data: {},
  paging: { moreDataAvailable: false, lastSeen: 0 },
  isFetching: true,
  isFetchingNext: false,
  error: false,
};

export const basketballPlayByPlayReducer = (state = initialState) => state;
