import type { PartitionsState } from './types';

export const partitionsInitialState: PartitionsState = {
  data: [],
  isFetching: false,
  isFetchingOptions: false,
  isUpdating: false,
  pagingResponse: { lastSeen: '', moreDataAvailable: false },
};

export const partitionsReducer = (state = partitionsInitialState) => state;
