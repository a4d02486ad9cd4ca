/*
 * Reads the athlete slice, with getData listing the fighters in the order of their ids; the make
 * functions return these same selectors.
 */
import { createListSelector } from '@/store/createListSelector';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.athlete;
const getData = createListSelector(getState);
const getSelectedAthleteState = (state: RootState) => getState(state).selectedAthlete;

export const AthleteSelectors = {
  getState,
  getData,
  getSelectedAthleteState,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSelectedAthleteState: () => getSelectedAthleteState,
};
