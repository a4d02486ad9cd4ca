import { createSelector } from 'reselect';
import { type ContentId, getVodKey } from '@/api/contentModel';
import type { RootState } from '@/store/slices';
import { DownloadStates } from './types';

const getState = (state: RootState) => state.download;

const { DOWNLOADED, DOWNLOADING, PAUSED } = DownloadStates;
const VISIBLE_STATES: DownloadStates[] = [DOWNLOADING, PAUSED, DOWNLOADED];

export const DownloadSelectors = {
  makeGetState: () => getState,
  /** The videos that are downloaded or on their way, also while they wait for the network. */
  makeGetData: () =>
    createSelector([getState], ({ data, ids }) =>
      ids
        .flatMap(id => data[id] ?? [])
        .filter(({ downloadState }) => VISIBLE_STATES.includes(downloadState)),
    ),
  makeGetItemById: () => (state: RootState, id: ContentId) =>
    getState(state).data[getVodKey(id)] ?? null,
};
