/*
 * Builds the selectors of one paged list; makeGetData hands out the same getData each time, not a
 * new one.
 */
import { createListSelector } from '@/store/createListSelector';
import type { RootState } from '@/store/slices';
import type { PagedMatches } from './types';

export function createSelectors<Match>(getState: (state: RootState) => PagedMatches<Match>) {
  const getData = createListSelector(getState);
  return { getState, getData, makeGetState: () => getState, makeGetData: () => getData };
}
