import { BucketType, DisplayMode, PlaylistImageTypes, RowTypes } from './enumerations';
import type { RawBucket, RowTypeData } from './types';

interface Drawn {
  type?: string;
  rowTypeData?: RowTypeData;
}

interface Listed extends Drawn {
  contentList: unknown[];
}

export const isBucketEPG = (bucket?: Drawn) =>
  bucket?.type === BucketType.EPG || bucket?.type === BucketType.EPG_NOW_NEXT;
export const isPlaylist = (bucket?: Drawn) => bucket?.type === BucketType.VOD_PLAYLIST;

export const isPlaylistImageTypeTitle = (bucket?: Drawn) =>
  bucket?.rowTypeData?.playlistImageType === PlaylistImageTypes.TITLE;
export const isPlaylistImageTypeNone = (bucket?: Drawn) =>
  (bucket?.rowTypeData?.playlistImageType ?? PlaylistImageTypes.NONE) === PlaylistImageTypes.NONE;
export const isBucketPoster = (bucket?: Drawn) =>
  bucket?.rowTypeData?.playlistImageType === PlaylistImageTypes.POSTER ||
  bucket?.rowTypeData?.displayPosters === true;

export const isBucketRowTypeFeatured = (bucket?: Drawn) =>
  bucket?.rowTypeData?.rowType === RowTypes.FEATURED;
export const isBucketRowTypeInline = (bucket?: Drawn) =>
  bucket?.rowTypeData?.rowType === RowTypes.INLINE;
export const isBucketMetadataHidden = (bucket?: Drawn) =>
  bucket?.rowTypeData?.hideMetadata === true;
export const isBucketDurationEnabled = (bucket?: Drawn) =>
  bucket?.rowTypeData?.videoDurationDisplayMode === DisplayMode.SHOW;
export const hasBucketImage = (bucket?: Drawn) =>
  Boolean(bucket?.rowTypeData?.background?.imageUrl);
export const isBucketInline = (bucket?: Drawn) =>
  isPlaylist(bucket) && isBucketRowTypeInline(bucket);
export const showAsFeaturedBucket = (bucket?: Drawn) =>
  isBucketInline(bucket) && hasBucketImage(bucket);

/** Whether an answer is one bucket and not a whole section. */
export const isBucketResponse = (answer: object): answer is RawBucket =>
  'paging' in answer && 'type' in answer;
export const isBucket = isBucketResponse;

/** Whether a bucket holds the keys of its items in their place. */
export const isBucketNormalized = ({ contentList }: Listed) => typeof contentList[0] === 'string';

export function getBucketsInfo(buckets: Listed[]) {
  const isRendered = ({ contentList }: Listed) => contentList.length > 0;
  const index = buckets.findIndex(isRendered);
  return {
    totalBuckets: buckets.length,
    renderedBuckets: buckets.filter(isRendered).length,
    firstBucketIndex: index < 0 ? null : index,
  };
}

/** Whether the first bucket that shows anything looks different from a plain row of cards. */
export function isFirstBucketSpecial(buckets: Listed[]) {
  const first = buckets.find(({ contentList }) => contentList.length > 0);
  return (
    isBucketRowTypeInline(first) ||
    isBucketRowTypeFeatured(first) ||
    isPlaylist(first) ||
    isBucketPoster(first)
  );
}
