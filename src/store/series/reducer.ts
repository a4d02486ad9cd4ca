import type { SeriesState } from './types';

export const seriesInitialState: SeriesState = {
  isFetching: false,
  isFetchingNext: false,
  error: false,
  data: {},
  ids: [],
};

export const seriesReducer = (state = seriesInitialState) => state;
