import type { ExternalEPGState } from './types';

export const externalEPGInitialState: ExternalEPGState = {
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

export const externalEPGReducer = (state = externalEPGInitialState) => state;
