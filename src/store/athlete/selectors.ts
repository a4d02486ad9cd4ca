import { createSelector } from 'reselect';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.athlete;
const getData = createSelector(
  [(state: RootState) => getState(state).ids, (state: RootState) => getState(state).data],
  (ids, data) => ids.flatMap(id => data[id] ?? []),
);
const getSelectedAthleteState = (state: RootState) => getState(state).selectedAthlete;

export const AthleteSelectors = {
  getState,
  getData,
  getSelectedAthleteState,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSelectedAthleteState: () => getSelectedAthleteState,
};
