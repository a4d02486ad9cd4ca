import type { BucketShortcuts } from '@/api/content';
import type { ContentBucket, ContentItem, HeroData, PagingInfo } from '@/api/contentModel';
import type { ListStatus } from '@/store/paging';

/** The items of one live event or one tag. */
export interface ContentListState<Content = string> extends ListStatus {
  contentList: Content[];
  paging: PagingInfo;
}

export interface SectionState extends ListStatus {
  /** As displayed: buckets that have a shortcut come first. */
  bucketIds: string[];
  /** The same buckets in the order of the backend's pages, which the cursors follow. */
  pagedBucketIds: string[];
  /** Anchors that jump to the bucket with the same exid. */
  bucketShortcuts: BucketShortcuts & ListStatus;
  heroes: HeroData[];
  paging: PagingInfo;
  /** True if the section plays its first channel as a background video. */
  sectionHasBackgroundVideo: boolean;
  seo?: Record<string, unknown>;
}

/** The normalised catalogue; each item is stored once, keyed by "<type>.<id>". */
export interface ContentState {
  buckets: Record<string, ContentBucket<string>>;
  contents: Record<string, ContentItem>;
  events: Record<string, ContentListState>;
  sections: Record<string, SectionState>;
  tags: Record<string, ContentListState>;
}
