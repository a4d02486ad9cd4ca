/*
 * Presents the upcoming events as a live content bucket, joining the slice with the items that its
 * keys refer to. Both factories return a shared selector, which suffices because there is a single
 * list and no argument besides the state.
 */
import { createSelector } from 'reselect';
import { BucketType, type ContentBucket } from '@/api/contentModel';
import { UpcomingTypes } from '@/api/upcoming';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.upcoming;

const getEventsState = createSelector(
  [getState, (state: RootState) => getItemsByKeys(getState(state).ids, state.content.contents)],
  (slice, contentList) =>
    ({
      ...slice,
      rowTypeData: { title: UpcomingTypes.UPCOMING_EVENTS },
      contentList,
      bucketId: UpcomingTypes.UPCOMING_EVENTS,
      exid: null,
      type: BucketType.LIVE,
    }) satisfies ContentBucket,
);

export const UpcomingSelectors = {
  makeGetState: () => getState,
  makeGetEventsState: () => getEventsState,
};
