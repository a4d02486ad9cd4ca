import { createSelector } from 'reselect';
import type { ContentId } from '@/api/contentModel';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.series;
const getSeriesById = (state: RootState, seriesId: ContentId) => getState(state).data[seriesId];
const getData = createSelector(
  [(state: RootState) => getState(state).ids, (state: RootState) => getState(state).data],
  (ids, data) => ids.flatMap(id => data[id] ?? []),
);

export const SeriesSelectors = {
  getState,
  getData,
  getSeriesById,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSeriesById: () => getSeriesById,
};
