import type { BasketballPlayByPlayState } from './types';

export const basketballPlayByPlayInitialState: BasketballPlayByPlayState = {
  data: {},
  paging: { moreDataAvailable: false, lastSeen: 0 },
  isFetching: true,
  isFetchingNext: false,
  error: false,
};

export const basketballPlayByPlayReducer = (state = basketballPlayByPlayInitialState) => state;
