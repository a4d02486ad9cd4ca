/*
 * Answers questions about how a row of a section should look and whether it has anything to show.
 * The display checks accept a missing bucket and then fall back to a plain result, so callers can
 * pass the outcome of a search directly. Two helpers summarise a list of buckets, and both skip
 * the empty ones. Another group tells a bucket from a section, and stored buckets from freshly
 * fetched ones.
 */
import { BucketType, DisplayMode, PlaylistImageTypes, RowTypes } from './enumerations';
import type { RawBucket, RowTypeData } from './types';

interface BucketDisplay {
  type?: string;
  rowTypeData?: RowTypeData;
}

interface BucketWithItems extends BucketDisplay {
  contentList: unknown[];
}

export const isBucketEPG = (bucket?: BucketDisplay) =>
  bucket?.type === BucketType.EPG || bucket?.type === BucketType.EPG_NOW_NEXT;
export const isPlaylist = (bucket?: BucketDisplay) => bucket?.type === BucketType.VOD_PLAYLIST;

export const isPlaylistImageTypeTitle = (bucket?: BucketDisplay) =>
  bucket?.rowTypeData?.playlistImageType === PlaylistImageTypes.TITLE;
/**
 * A missing setting counts as NONE, so this is true even for an undefined bucket.
 */
export const isPlaylistImageTypeNone = (bucket?: BucketDisplay) =>
  (bucket?.rowTypeData?.playlistImageType ?? PlaylistImageTypes.NONE) === PlaylistImageTypes.NONE;
/**
 * Either setting is enough: TITLE together with `displayPosters: true` still gives posters, so
 * this can be true along with `isPlaylistImageTypeTitle`.
 */
export const isBucketPoster = (bucket?: BucketDisplay) =>
  bucket?.rowTypeData?.playlistImageType === PlaylistImageTypes.POSTER ||
  bucket?.rowTypeData?.displayPosters === true;

export const isBucketRowTypeFeatured = (bucket?: BucketDisplay) =>
  bucket?.rowTypeData?.rowType === RowTypes.FEATURED;
export const isBucketRowTypeInline = (bucket?: BucketDisplay) =>
  bucket?.rowTypeData?.rowType === RowTypes.INLINE;
export const isBucketMetadataHidden = (bucket?: BucketDisplay) =>
  bucket?.rowTypeData?.hideMetadata === true;
export const isBucketDurationEnabled = (bucket?: BucketDisplay) =>
  bucket?.rowTypeData?.videoDurationDisplayMode === DisplayMode.SHOW;
export const hasBucketImage = (bucket?: BucketDisplay) =>
  Boolean(bucket?.rowTypeData?.background?.imageUrl);
/**
 * The INLINE row type alone is not enough; the bucket must be a playlist too.
 */
export const isBucketInline = (bucket?: BucketDisplay) =>
  isPlaylist(bucket) && isBucketRowTypeInline(bucket);
export const showAsFeaturedBucket = (bucket?: BucketDisplay) =>
  isBucketInline(bucket) && hasBucketImage(bucket);

/** Whether a response is a single bucket rather than a section. */
export const isBucketResponse = (response: object): response is RawBucket =>
  'paging' in response && 'type' in response;
export const isBucket = isBucketResponse;

/** Whether a bucket lists item keys rather than items. */
export const isBucketNormalized = ({ contentList }: BucketWithItems) =>
  typeof contentList[0] === 'string';

export function getBucketsInfo(buckets: BucketWithItems[]) {
  const isRendered = ({ contentList }: BucketWithItems) => contentList.length > 0;
  // The position counts empty buckets as well. For rows with 0, 2 and 2 items the index is 1, with
  // 3 buckets in total and 2 rendered.
  const index = buckets.findIndex(isRendered);
  return {
    totalBuckets: buckets.length,
    renderedBuckets: buckets.filter(isRendered).length,
    firstBucketIndex: index < 0 ? null : index,
  };
}

/** Whether the first non-empty bucket looks different from a plain row of cards. */
export function isFirstBucketSpecial(buckets: BucketWithItems[]) {
  // Undefined when no bucket has items. The checks below then all return false, so an empty
  // section is not special.
  const first = buckets.find(({ contentList }) => contentList.length > 0);
  return (
    isBucketRowTypeInline(first) ||
    isBucketRowTypeFeatured(first) ||
    isPlaylist(first) ||
    isBucketPoster(first)
  );
}
