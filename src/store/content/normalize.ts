/*
 * Converts raw API data into the form the store keeps: items in one record by key, and buckets
 * that list only the keys. A bucket response passes through the list and item functions in turn,
 * and each level returns new containers. Where a key repeats, the key lists keep every occurrence,
 * while the records keep the last value.
 */
import {
  type BucketType,
  type ContentBucket,
  type ContentItem,
  type EPGProgrammeItem,
  getContentKey,
  isBucketEPG,
  isContentVod,
  isDownloadAllowed,
  isRawChannel,
  OriginalBucketType,
  type RawBucket,
  type RawItem,
  type RawProgramme,
} from '@/api/contentModel';
import { AvailabilityState } from '@/config/realm';
import { convertISOToUnix } from '@/services/dates';

export function normalizeEPGProgrammes(programmes: RawProgramme[]): EPGProgrammeItem[] {
  return programmes.map(programme => {
    const startDate = convertISOToUnix(programme.startDate);
    const endDate = convertISOToUnix(programme.endDate);
    // A missing, null or zero id is replaced by the start in milliseconds, so a programme starting
    // at 08:00 UTC on 1 May 2024 gets 1714550400000.
    return { ...programme, id: programme.id || startDate, startDate, endDate };
  });
}

/**
 * The overloads let a caller with a definite item skip the check for undefined.
 */
export function normalizeContent(item: RawItem): ContentItem;
export function normalizeContent(item?: RawItem): ContentItem | undefined;
export function normalizeContent(item?: RawItem) {
  if (!item) return undefined;
  if (isRawChannel(item)) {
    // The id combines category and channel, because one channel can be in several categories:
    // category 3 and channel 12 give `3.12`. The event id is kept separately.
    return {
      ...item,
      id: `${item.categoryId}.${item.channelId}`,
      eventId: item.liveEventId,
      programmes: normalizeEPGProgrammes(item.programmes ?? []),
    };
  }
  // Items other than channels and videos are returned as the same object, not a copy.
  if (!isContentVod(item)) return item;
  return { ...item, isDownloadable: isDownloadAllowed(item) };
}

/** Returns the item keys in order, and the items by key. */
export function normalizeContentList(items: RawItem[] = []) {
  const ids: string[] = [];
  const entities: Record<string, ContentItem> = {};
  for (const raw of items) {
    const item = normalizeContent(raw);
    const key = getContentKey(item);
    ids.push(key);
    entities[key] = item;
  }
  return { ids, entities };
}

/**
 * The stored type is that of a bucket's items: `PLAYLISTS` lists playlists, and `VOD_PLAYLIST` the
 * videos of one playlist. All other types are stored as they are.
 */
const STORED_TYPES: Partial<Record<OriginalBucketType, BucketType>> = {
  [OriginalBucketType.PLAYLISTS]: 'VOD_PLAYLIST',
  [OriginalBucketType.UPCOMING]: 'LIVE',
  [OriginalBucketType.VOD_FAVOURITES]: 'VOD',
  [OriginalBucketType.VOD_PLAYLIST]: 'VOD',
  [OriginalBucketType.VOD_RECOMMENDATIONS]: 'VOD',
  [OriginalBucketType.VOD_RESUME]: 'VOD',
  [OriginalBucketType.VOD_VIDEO]: 'VOD',
};

export const transformBucketType = (type: OriginalBucketType) => STORED_TYPES[type] ?? type;

/**
 * Takes the first id that is not empty, and otherwise builds one from the raw type and name, such
 * as `VOD_VIDEO.News`. `String()` makes numeric ids usable as keys.
 */
export const getBucketKey = ({ bucketId, exid, type, name }: RawBucket) =>
  String(bucketId || exid || `${type}.${name}`);

/** Indexes the buckets of a response and their items by key. */
export function normalizeData(rawBuckets: RawBucket[] = []) {
  const buckets = { allIds: [] as string[], byId: {} as Record<string, ContentBucket<string>> };
  const contents = { allIds: [] as string[], byId: {} as Record<string, ContentItem> };
  let sectionHasBackgroundVideo = false;
  for (const raw of rawBuckets) {
    // A bucket without a content list gets an empty list of keys.
    const { ids, entities } = normalizeContentList(raw.contentList);
    const bucketId = getBucketKey(raw);
    // The overrides have to follow the spread, since they replace raw fields of the same name.
    // `exid` becomes a string or null.
    const bucket = {
      ...raw,
      bucketId,
      exid: raw.exid ? String(raw.exid) : null,
      type: transformBucketType(raw.type),
      contentList: ids,
    };
    buckets.allIds.push(bucketId);
    buckets.byId[bucketId] = bucket;
    contents.allIds.push(...ids);
    Object.assign(contents.byId, entities);
    // One guide with an enabled background video is enough, and later buckets cannot reset the
    // flag.
    sectionHasBackgroundVideo ||=
      isBucketEPG(bucket) && bucket.backgroundVideoState === AvailabilityState.ENABLED;
  }
  return { buckets, contents, sectionHasBackgroundVideo };
}
