import { createSelector } from 'reselect';
import type { ContentId } from '@/api/contentModel';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.season;
const getSeasonById = (state: RootState, seasonId: ContentId) => getState(state).data[seasonId];
const getData = createSelector(
  [(state: RootState) => getState(state).ids, (state: RootState) => getState(state).data],
  (ids, data) => ids.flatMap(id => data[id] ?? []),
);

export const SeasonSelectors = {
  getState,
  getData,
  getSeasonById,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSeasonById: () => getSeasonById,
};
