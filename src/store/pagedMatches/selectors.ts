import { createSelector } from 'reselect';
import type { RootState } from '@/store/slices';
import type { PagedMatches } from './types';

export function createSelectors<Match>(getState: (state: RootState) => PagedMatches<Match>) {
  const getData = createSelector(
    [(state: RootState) => getState(state).ids, (state: RootState) => getState(state).data],
    (ids, data) => ids.flatMap(id => data[id] ?? []),
  );
  return { getState, getData, makeGetState: () => getState, makeGetData: () => getData };
}
