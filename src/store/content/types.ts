import type {
  ContentBucket,
  ContentItem,
  EPGChannelItem,
  PagingInfo,
} from '../../api/contentModel';

/** The items of one live event or one tag. */
export interface ContentListState {
  contentList: string[];
  paging: PagingInfo;
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
}

export interface SectionState {
  bucketIds: string[];
  /** Anchors that jump to the bucket with the same exid. */
  bucketShortcuts: {
    items: { exid: string; name: string; iconUrl?: string }[];
    paging: PagingInfo;
    isFetchingNext: boolean;
  };
  /** As the backend sends them. */
  heroes: Record<string, unknown>[];
  paging: PagingInfo;
  isFetching: boolean;
  isFetchingNext: boolean;
  error: boolean;
  sectionHasBackgroundVideo: boolean;
  seo?: Record<string, unknown>;
}

/** The catalogue, each item once under its key: its type, a full stop and its id. */
export interface ContentState {
  buckets: Record<string, ContentBucket>;
  contents: Record<string, ContentItem | EPGChannelItem>;
  events: Record<string, ContentListState>;
  sections: Record<string, SectionState>;
  tags: Record<string, ContentListState>;
}
