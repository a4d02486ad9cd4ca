import type { DownloadSliceState } from './types';

const initialState: DownloadSliceState = { data: {}, ids: [], isFetching: false };

export const downloadReducer = (state = initialState) => state;
