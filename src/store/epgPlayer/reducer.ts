import type { EPGPlayerState } from './types';

export const epgPlayerInitialState: EPGPlayerState = {
  isFetching: false,
  error: false,
  ids: [],
  data: {},
  channelMetadata: { canFetchMore: false },
  programmeMetadata: {},
};

export const epgPlayerReducer = (state = epgPlayerInitialState) => state;
