/*
 * Reads the live event list and joins its keys with the stored content items, so that it can be
 * shown like other content buckets.
 */
import { createSelector } from 'reselect';
import { BucketType, type ContentBucket, EContentType } from '@/api/contentModel';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.liveEvent;
const getData = (state: RootState) => getItemsByKeys(getState(state).ids, state.content.contents);
const getTotalCount = (state: RootState) => getState(state).totalResults || 0;

/**
 * Recomputed when the slice or the item list is a new object. The slice is spread first, so the
 * bucket's own fields win.
 */
const getBucket = createSelector(
  [getState, getData],
  (slice, contentList) =>
    ({
      ...slice,
      contentList,
      bucketId: EContentType.LIVE,
      exid: null,
      type: BucketType.LIVE,
    }) satisfies ContentBucket,
);

export const LiveEventSelectors = {
  getState,
  getData,
  getBucket,
  getTotalCount,

  makeGetState: () => getState,
  makeGetData: () => getData,
  makeGetBucket: () => getBucket,
  makeGetTotalCount: () => getTotalCount,
};
