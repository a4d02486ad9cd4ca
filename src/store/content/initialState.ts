import { ContentSection } from '@/api/contentModel';
import { pagingInitialState } from '@/store/paging';
import type { ContentListState, ContentState, SectionState } from './types';

export const sectionInitialState: SectionState = {
  bucketIds: [],
  bucketShortcuts: { items: [], paging: pagingInitialState, isFetchingNext: false },
  heroes: [],
  paging: pagingInitialState,
  isFetching: true,
  isFetchingNext: false,
  error: false,
  sectionHasBackgroundVideo: false,
};

export const eventsInitialState: ContentListState = {
  contentList: [],
  paging: pagingInitialState,
  isFetching: false,
  isFetchingNext: false,
  error: false,
};

export const tagInitialState: ContentListState = { ...eventsInitialState, isFetching: true };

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
