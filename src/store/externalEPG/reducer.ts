import type { ExternalEPGState } from './types';

const initialState: ExternalEPGState = {
  canFetchMore: false,
  data: {},
  error: false,
  ids: [],
  isFetching: true,
  isFetchingNext: false,
  fromTs: 0,
  toTs: 0,
  lastSeen: 0,
};

export const externalEPGReducer = (state = initialState) => state;
