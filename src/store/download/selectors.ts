import { createSelector } from 'reselect';
import type { RootState } from '@/store/slices';
import { DownloadStates } from './types';

const getState = (state: RootState) => state.download;

const SHOWN: DownloadStates[] = [DownloadStates.DOWNLOADING, DownloadStates.DOWNLOADED];

export const DownloadSelectors = {
  makeGetState: () => getState,
  /** The videos that are on the device, or on their way to it. */
  makeGetData: () =>
    createSelector([getState], ({ data, ids }) =>
      ids
        .flatMap(id => data[id] ?? [])
        .filter(({ downloadState }) => SHOWN.includes(downloadState)),
    ),
};
