/*
 * Selects the external guide's programmes, either as stored or filtered and sorted for a tab.
 */
import { createSelector } from 'reselect';
import { createListSelector } from '@/store/createListSelector';
import type { RootState } from '@/store/slices';
import { filterAndSort } from './tabs';

const getState = (state: RootState) => state.externalEPG;

const getData = createListSelector(getState);

/**
 * Both arguments are inputs, so a change of either recomputes the list. If fromTs is left out,
 * filterAndSort takes the time at which it runs.
 */
const getSortedData = createSelector(
  [
    getData,
    (_: RootState, isToday: boolean) => isToday,
    (_: RootState, __: boolean, fromTs?: number) => fromTs,
  ],
  (items, isToday, fromTs) => filterAndSort(items, isToday, fromTs),
);

export const ExternalEPGSelectors = {
  getState,
  getData,
  getSortedData,
  // Results are cached per argument list, so every caller can share one selector.
  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetSortedData: () => getSortedData,
};
