import type { DownloadSliceState } from './types';

export const downloadInitialState: DownloadSliceState = { data: {}, ids: [], isFetching: false };

export const downloadReducer = (state = downloadInitialState) => state;
