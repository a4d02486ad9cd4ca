/*
 * Provides the values that content state starts from. Known sections all share one object, so an
 * update has to replace it, not change it in place.
 */
import { ContentSection } from '@/api/contentModel';
import { idleList, pagingInitialState } from '@/store/paging';
import type { ContentListState, ContentState, SectionState } from './types';

/**
 * `isFetching` has to follow the `idleList` spread to override it. A section thus counts as
 * loading even before its first request.
 */
export const sectionInitialState: SectionState = {
  ...idleList,
  isFetching: true,
  bucketIds: [],
  pagedBucketIds: [],
  bucketShortcuts: { ...idleList, items: [], paging: pagingInitialState },
  heroes: [],
  paging: pagingInitialState,
  sectionHasBackgroundVideo: false,
};

export const eventsInitialState: ContentListState = {
  ...idleList,
  contentList: [],
  paging: pagingInitialState,
};

/**
 * Unlike an event list, a tag's list starts as loading.
 */
export const tagInitialState: ContentListState = { ...eventsInitialState, isFetching: true };

/**
 * A section not listed here, such as `epg`, has no entry at first.
 */
export const contentInitialState: ContentState = {
  buckets: {},
  contents: {},
  events: {},
  sections: {
    [ContentSection.BROWSE]: sectionInitialState,
    [ContentSection.FAVOURITE]: sectionInitialState,
    [ContentSection.HISTORY]: sectionInitialState,
    [ContentSection.HOME]: sectionInitialState,
    [ContentSection.NEWS]: sectionInitialState,
    [ContentSection.PLAYLIST]: sectionInitialState,
    [ContentSection.SCHEDULE]: sectionInitialState,
  },
  tags: {},
};
