import { createSelector, weakMapMemoize } from 'reselect';
import { BucketType, type ContentItem } from '@/api/contentModel';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import { hasSameElements } from '@/store/lists';
import type { RootState } from '@/store/slices';
import { SearchTransformer } from './results';
import type { SearchResult } from './types';

const getState = (state: RootState) => state.search;
const getContents = (state: RootState) => state.content.contents;

const buildBucket = weakMapMemoize(
  ({ label, data: { paging } }: SearchResult, contents: ContentItem[]) =>
    SearchTransformer.buildBucket({ label, data: { contents, paging } }),
);

/** One bucket per search filter. */
const getBuckets = createSelector(
  [(state: RootState) => getState(state).results, getContents],
  (results, contents) =>
    results.map(result => buildBucket(result, getItemsByKeys(result.data.ids, contents))),
  { memoizeOptions: { resultEqualityCheck: hasSameElements } },
);

/** The results of the first filter. */
const getData = createSelector(
  [getState, (state: RootState) => getBuckets(state)[0]],
  ({ results: _, ...state }, bucket) => ({
    ...state,
    contentList: bucket?.contentList ?? [],
    paging: bucket?.paging,
    rowTypeData: { title: 'search' },
    bucketId: 'search',
    exid: null,
    type: BucketType.VOD,
  }),
);

export const SearchSelectors = {
  getState,
  getData,
  getBuckets,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetBuckets: () => getBuckets,
};
