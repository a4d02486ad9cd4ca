/*
 * Converts favourites, history and playlist responses into arrays of one raw bucket, the form that
 * `normalizeData()` indexes. Ids depend only on the section or playlist, so a reloaded list keeps
 * its bucket.
 */
import type { FavouritesResponse, HistoryResponse, PlaylistResponse } from '@/api/content';
import { type ContentId, ContentSection, type RawBucket } from '@/api/contentModel';

export const getListBucketId = (section: string) => `VOD.${section}`;

/** Wraps a plain list in a raw bucket, so that it can be shown as a one-row section. */
const listBucket = (section: string, { contentList = [], paging }: Partial<RawBucket>) => ({
  bucketId: getListBucketId(section),
  name: section,
  section,
  type: 'VOD_VIDEO' as const,
  contentList,
  paging,
});

/**
 * A response without `content` gives a bucket with an empty list, not an empty array of buckets.
 */
export const transformFavouritesToBuckets = ({
  content,
  paging,
}: Partial<FavouritesResponse>): RawBucket[] => [
  listBucket(ContentSection.FAVOURITE, { contentList: content, paging }),
];

export const transformHistoryToBuckets = ({
  vods,
  paging,
}: Partial<HistoryResponse>): RawBucket[] => [
  listBucket(ContentSection.HISTORY, { contentList: vods, paging }),
];

/**
 * Playlist 7 gets `PLAYLIST.7`, so playlists with equal titles stay apart.
 */
export const getPlaylistBucketId = (id: ContentId) => `PLAYLIST.${id}`;

/**
 * Fields are picked one by one, so a new playlist field has to be added here to reach the bucket.
 */
export const transformPlaylistInfoToBuckets = (playlist: PlaylistResponse): RawBucket[] => [
  {
    id: playlist.id,
    title: playlist.title,
    description: playlist.description,
    coverUrl: playlist.coverUrl,
    smallCoverUrl: playlist.smallCoverUrl,
    tags: playlist.tags,
    metaFields: playlist.metaFields,
    bucketId: getPlaylistBucketId(playlist.id),
    name: playlist.title,
    section: ContentSection.PLAYLIST,
    type: 'VOD_PLAYLIST',
    contentList: playlist.vods,
    paging: playlist.paging,
  },
];
