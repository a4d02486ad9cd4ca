/*
 * Builds the next content state from the previous one without writing to it. Received items and
 * buckets go through `mergeEntries`, which keeps the old references of whatever is deeply equal.
 * Sections, single buckets and lists are changed one entry at a time through `applyChange`,
 * starting from a default if nothing is stored yet.
 */
import isEqual from 'fast-deep-equal';
import {
  BucketType,
  type ContentBucket,
  type ContentId,
  type ContentItem,
  isBucketEPG,
} from '@/api/contentModel';
import { eventsInitialState, sectionInitialState, tagInitialState } from './initialState';
import type { ContentListState, ContentState, SectionState } from './types';

/** Replaces changed entries by key, and returns `stored` itself if none has changed. */
function mergeEntries<Entry>(stored: Record<string, Entry>, fresh: Record<string, Entry>) {
  // An entry is replaced as a whole: a stored field that the fresh entry lacks is lost. A new key
  // counts as changed.
  const changed = Object.entries(fresh).filter(([key, entry]) => !isEqual(stored[key], entry));
  return changed.length > 0 ? { ...stored, ...Object.fromEntries(changed) } : stored;
}

export function withItems(state: ContentState, items: Record<string, ContentItem>): ContentState {
  const contents = mergeEntries(state.contents, items);
  return contents === state.contents ? state : { ...state, contents };
}

/**
 * Gives 1 for a guide that is not stored or has no count yet, and 4 after a stored 3.
 */
export const getNextFetchCount = (guide?: ContentBucket<string>) => (guide?.fetchCount ?? 0) + 1;

export function withBuckets(
  state: ContentState,
  buckets: Record<string, ContentBucket<string>>,
): ContentState {
  // The raised count makes a guide differ from the stored one, so it is replaced on every fetch,
  // even with equal programmes.
  const fresh = Object.entries(buckets).map(([id, bucket]) => [
    id,
    isBucketEPG(bucket) ? { ...bucket, fetchCount: getNextFetchCount(state.buckets[id]) } : bucket,
  ]);
  return { ...state, buckets: mergeEntries(state.buckets, Object.fromEntries(fresh)) };
}

/**
 * A partial is merged over the stored value; a function must return the complete new value.
 */
type Change<Value> = Partial<Value> | ((stored: Value) => Value);

const applyChange = <Value>(stored: Value, change: Change<Value>): Value =>
  typeof change === 'function' ? change(stored) : { ...stored, ...change };

export const withSection = (
  state: ContentState,
  section: string,
  change: Change<SectionState>,
): ContentState => {
  // A function receives this default itself, so it must copy rather than modify it.
  const stored = state.sections[section] ?? sectionInitialState;
  return { ...state, sections: { ...state.sections, [section]: applyChange(stored, change) } };
};

/** Holds the flags of a bucket that has been requested but not received yet. */
const createEmptyBucket = (bucketId: string): ContentBucket<string> => ({
  bucketId,
  exid: null,
  type: BucketType.DYNAMIC,
  contentList: [],
});

export const withBucket = (
  state: ContentState,
  bucketId: string,
  change: Change<ContentBucket<string>>,
): ContentState => {
  const stored = state.buckets[bucketId] ?? createEmptyBucket(bucketId);
  return { ...state, buckets: { ...state.buckets, [bucketId]: applyChange(stored, change) } };
};

/**
 * The keys must be field names of `ContentState`, because `withList` uses `kind` to index both.
 */
const INITIAL_LISTS = { events: eventsInitialState, tags: tagInitialState };

/** Updates the video list of a live event or of a tag. */
export const withList = (
  state: ContentState,
  kind: keyof typeof INITIAL_LISTS,
  id: ContentId,
  change: Change<ContentListState>,
): ContentState => {
  const stored = state[kind][id] ?? INITIAL_LISTS[kind];
  return { ...state, [kind]: { ...state[kind], [id]: applyChange(stored, change) } };
};
