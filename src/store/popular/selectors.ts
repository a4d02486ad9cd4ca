import { createSelector } from 'reselect';
import { BucketType, type ContentBucket } from '@/api/contentModel';
import { type PopularType, PopularTypes } from '@/api/popular';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.popular;

const createBucketSelector = (bucketId: PopularType, type: BucketType) =>
  createSelector(
    [
      (state: RootState) => getState(state)[bucketId],
      (state: RootState) => getItemsByKeys(getState(state)[bucketId].ids, state.content.contents),
    ],
    (list, contentList) =>
      ({
        ...list,
        rowTypeData: { title: bucketId },
        contentList,
        bucketId,
        exid: null,
        type,
      }) satisfies ContentBucket,
  );

const getEventsState = createBucketSelector(PopularTypes.POPULAR_EVENTS, BucketType.LIVE);
const getVodsState = createBucketSelector(PopularTypes.POPULAR_VODS, BucketType.VOD);

export const PopularSelectors = {
  getState,
  getEventsState,
  getVodsState,

  makeGetState: () => getState,
  makeGetEventsState: () => getEventsState,
  makeGetVodsState: () => getVodsState,
};
