import isEqual from 'fast-deep-equal';
import {
  BucketType,
  type ContentBucket,
  type ContentId,
  type ContentItem,
} from '@/api/contentModel';
import { eventsInitialState, sectionInitialState, tagInitialState } from './initialState';
import type { ContentListState, ContentState, SectionState } from './types';

/** What is fetched again without news stays the same object, so that no screen draws it again. */
export const keepEqual = <Value>(stored: Value, fresh: Value) =>
  isEqual(stored, fresh) ? stored : fresh;

/** New records take the place of those under the same keys. */
function merged<Entry>(stored: Record<string, Entry>, fresh: Record<string, Entry>) {
  const news = Object.entries(fresh).filter(([key, record]) => !isEqual(stored[key], record));
  return news.length > 0 ? { ...stored, ...Object.fromEntries(news) } : stored;
}

export function withItems(state: ContentState, items: Record<string, ContentItem>): ContentState {
  const contents = merged(state.contents, items);
  return contents === state.contents ? state : { ...state, contents };
}

export const withBuckets = (
  state: ContentState,
  buckets: Record<string, ContentBucket<string>>,
): ContentState => ({ ...state, buckets: merged(state.buckets, buckets) });

export const withSection = (
  state: ContentState,
  section: string,
  change: Partial<SectionState>,
): ContentState => {
  const stored = state.sections[section] ?? sectionInitialState;
  return { ...state, sections: { ...state.sections, [section]: { ...stored, ...change } } };
};

/** A bucket that was asked for before its first answer. */
const unansweredBucket = (bucketId: string): ContentBucket<string> => ({
  bucketId,
  exid: null,
  type: BucketType.DYNAMIC,
  contentList: [],
});

export const withBucket = (
  state: ContentState,
  bucketId: string,
  change: Partial<ContentBucket<string>>,
): ContentState => {
  const stored = state.buckets[bucketId] ?? unansweredBucket(bucketId);
  return { ...state, buckets: { ...state.buckets, [bucketId]: { ...stored, ...change } } };
};

const INITIAL_LISTS = { events: eventsInitialState, tags: tagInitialState };

/** Changes the list of a live event or of a tag. */
export const withList = (
  state: ContentState,
  kind: keyof typeof INITIAL_LISTS,
  id: ContentId,
  change: Partial<ContentListState>,
): ContentState => {
  const stored = state[kind][id] ?? INITIAL_LISTS[kind];
  return { ...state, [kind]: { ...state[kind], [id]: { ...stored, ...change } } };
};
