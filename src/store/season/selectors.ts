import type { ContentId } from '@/api/contentModel';
import { createListSelector } from '@/store/createListSelector';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.season;
const getSeasonById = (state: RootState, seasonId: ContentId) => getState(state).data[seasonId];
const getData = createListSelector(getState);

export const SeasonSelectors = {
  getState,
  getData,
  getSeasonById,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSeasonById: () => getSeasonById,
};
