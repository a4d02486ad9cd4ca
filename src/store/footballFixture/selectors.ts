import { createSelector } from 'reselect';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.footballFixture;
const getData = createSelector(
  [(state: RootState) => getState(state).ids, (state: RootState) => getState(state).data],
  (ids, data) => ids.flatMap(id => data[id] ?? []),
);

export const FootballFixtureSelectors = {
  getState,
  getData,

  makeGetState: () => getState,
  makeGetData: () => getData,
};
