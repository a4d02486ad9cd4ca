import { createSelector } from 'reselect';
import type { RootState } from './slices';

/** Selects the items of a normalised slice, in the order of its ids. */
export const createListSelector = <Id extends string | number, Item>(
  getSlice: (state: RootState) => { ids: Id[]; data: Record<Id, Item> },
) =>
  createSelector(
    [(state: RootState) => getSlice(state).ids, (state: RootState) => getSlice(state).data],
    (ids, data): Item[] => ids.flatMap(id => data[id] ?? []),
  );
