import type { ContentId } from '@/api/contentModel';
import { createListSelector } from '@/store/createListSelector';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.series;
const getSeriesById = (state: RootState, seriesId: ContentId) => getState(state).data[seriesId];
const getData = createListSelector(getState);

export const SeriesSelectors = {
  getState,
  getData,
  getSeriesById,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSeriesById: () => getSeriesById,
};
