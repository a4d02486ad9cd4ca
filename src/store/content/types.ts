import type { BucketShortcuts } from '@/api/content';
import type { ContentBucket, ContentItem, HeroData, PagingInfo } from '@/api/contentModel';

/** The items of one live event or one tag. */
export interface ContentListState<Content = string> {
  contentList: Content[];
  paging: PagingInfo;
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
}

export interface SectionState {
  bucketIds: string[];
  /** Anchors that jump to the bucket with the same exid. */
  bucketShortcuts: BucketShortcuts & { isFetchingNext: boolean };
  /** As the backend sends them. */
  heroes: HeroData[];
  paging: PagingInfo;
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  /** Plays its first channel in the background. */
  sectionHasBackgroundVideo: boolean;
  seo?: Record<string, unknown>;
}

/** The catalogue, each item once under its key: its type, a full stop and its id. */
export interface ContentState {
  buckets: Record<string, ContentBucket<string>>;
  contents: Record<string, ContentItem>;
  events: Record<string, ContentListState>;
  sections: Record<string, SectionState>;
  tags: Record<string, ContentListState>;
}
