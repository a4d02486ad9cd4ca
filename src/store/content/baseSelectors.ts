import { weakMapMemoize } from 'reselect';
import {
  type ContentBucket,
  type ContentId,
  type ContentItem,
  getContentKey,
  isContentEPG,
} from '@/api/contentModel';
import { getItemsByKeys } from '@/store/getItemsByKeys';
import type { RootState } from '@/store/slices';
import { eventsInitialState, sectionInitialState, tagInitialState } from './initialState';

export const getState = (state: RootState) => state.content;
export const getContents = (state: RootState) => getState(state).contents;

/** Looks up an item by its key, or by its id and type. */
export const getContent = (
  state: RootState,
  id: ContentId,
  type?: string,
): ContentItem | undefined => {
  const contents = getContents(state);
  return contents[id] ?? (type ? contents[getContentKey({ type, id })] : undefined);
};
export const getContentStartDate = (state: RootState, key: string) =>
  getContents(state)[key]?.startDate;
export const getContentArrayByIds = (state: RootState, keys: string[]) =>
  getItemsByKeys(keys, getContents(state));

export const getBucketById = (
  state: RootState,
  bucketId: string,
): ContentBucket<string> | undefined => getState(state).buckets[bucketId];
export const getBucketCanPaginate = (state: RootState, bucketId?: string) =>
  Boolean(bucketId && getBucketById(state, bucketId)?.paging?.moreDataAvailable);

/** Replaces a list's item keys with the items. */
const withResolvedItems = weakMapMemoize(
  <List extends { contentList: string[] }>(
    list: List,
    contentList: ContentItem[],
  ): Omit<List, 'contentList'> & { contentList: ContentItem[] } => ({ ...list, contentList }),
);
const denormalize = <List extends { contentList: string[] }>(state: RootState, list: List) =>
  withResolvedItems(list, getContentArrayByIds(state, list.contentList));

export const getDenormalizedBucket = (
  state: RootState,
  bucketId: string,
): ContentBucket | undefined => {
  const bucket = getBucketById(state, bucketId);
  return bucket && denormalize(state, bucket);
};

export const getEPGChannelIdsByBucketId = (state: RootState, bucketId: string) =>
  (getDenormalizedBucket(state, bucketId)?.contentList ?? [])
    .filter(isContentEPG)
    .map(({ channelId }) => channelId);

export const getSection = (state: RootState, section: string) =>
  getState(state).sections[section] ?? sectionInitialState;
export const getHeroes = (state: RootState, section: string) => getSection(state, section).heroes;
export const getSectionCanPaginate = (state: RootState, section: string) =>
  getSection(state, section).paging.moreDataAvailable;

export const getContentsByEventId = (state: RootState, eventId: ContentId) =>
  denormalize(state, getState(state).events[eventId] ?? eventsInitialState);
export const getContentsByTag = (state: RootState, tag: ContentId) =>
  denormalize(state, getState(state).tags[tag] ?? tagInitialState);
