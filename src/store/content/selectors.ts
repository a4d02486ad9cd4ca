/*
 * Gathers the selectors of the content slice into one object, `ContentSelectors`, and builds the
 * ones that reshape buckets or also need other slices. For a bucket id, `getAnyBucket` first
 * decides which slice owns the list, and a memoised selector then removes one item from it.
 * Playlists take their own path: their bucket id is derived from the playlist id, and the bucket
 * found there is reshaped by `getPlaylistInfo`. Nothing here writes to the state; reshaped results
 * are new objects.
 */
import { createSelector, weakMapMemoize } from 'reselect';
import {
  type ContentBucket,
  type ContentId,
  ContentSection,
  EContentType,
} from '@/api/contentModel';
import { PopularTypes } from '@/api/popular';
import { LiveEventSelectors } from '@/store/liveEvent/selectors';
import { PopularSelectors } from '@/store/popular/selectors';
import { SearchSelectors } from '@/store/search/selectors';
import type { RootState } from '@/store/slices';
import {
  getBucketById,
  getBucketCanPaginate,
  getContent,
  getContentArrayByIds,
  getContentStartDate,
  getContents,
  getContentsByEventId,
  getContentsByTag,
  getDenormalizedBucket,
  getEPGChannelIdsByBucketId,
  getHeroes,
  getSection,
  getSectionCanPaginate,
  getState,
} from './baseSelectors';
import { getPlaylistBucketId } from './listBuckets';
import {
  getTranslateYDistance,
  makeGetDayGroups,
  makeGetSectionBucketsDenormalized,
} from './sectionSelectors';

/**
 * The cache key is the bucket object itself, so the same object gives the same result, with the
 * same default `{}` and `[]`. Without the cache, a recomputation that only changes `isFetching` or
 * `error` could not reuse `data`.
 */
const getPlaylistInfo = weakMapMemoize((playlist: ContentBucket) => ({
  bucketId: playlist.bucketId,
  id: playlist.id,
  title: playlist.title,
  name: playlist.name,
  description: playlist.description,
  coverUrl: playlist.coverUrl,
  smallCoverUrl: playlist.smallCoverUrl,
  metaFields: playlist.metaFields ?? {},
  tags: playlist.tags ?? [],
  videos: {
    vods: playlist.contentList,
    paging: playlist.paging,
    isFetchingNext: playlist.isFetchingNext,
    hasNextPageFailed: playlist.hasNextPageFailed,
  },
}));
export type PlaylistInfo = ReturnType<typeof getPlaylistInfo>;

/** Selects a playlist page; `data` is null until the first response. */
const makeGetPlaylistInfoById = () =>
  createSelector(
    [(state: RootState, id: ContentId) => getDenormalizedBucket(state, getPlaylistBucketId(id))],
    playlist => ({
      data: playlist?.id === undefined ? null : getPlaylistInfo(playlist),
      isFetching: playlist ? playlist.isFetching === true : true,
      error: playlist?.error ?? false,
    }),
  );

/** Also resolves the bucket ids of lists that live in other slices. */
export function getAnyBucket(state: RootState, bucketId?: string): ContentBucket | undefined {
  // Ids of lists kept in other slices must be caught here, before the lookup in this slice.
  switch (bucketId) {
    case EContentType.LIVE:
      return LiveEventSelectors.getBucket(state);
    case PopularTypes.POPULAR_EVENTS:
      return PopularSelectors.getEventsState(state);
    case PopularTypes.POPULAR_VODS:
      return PopularSelectors.getVodsState(state);
    case ContentSection.SEARCH:
      // Undefined while the search has no buckets.
      return SearchSelectors.getBuckets(state)[0];
    default:
      // A missing or empty id gives undefined, on which `makeGetContentsByBucketId` relies to fall
      // back to the live events.
      return bucketId ? getDenormalizedBucket(state, bucketId) : undefined;
  }
}

/** Selects a bucket (by default the live events) minus one item, or null if that empties it. */
const makeGetContentsByBucketId = () =>
  createSelector(
    [
      (state: RootState, bucketId?: string) =>
        getAnyBucket(state, bucketId) ?? LiveEventSelectors.getBucket(state),
      (_state: RootState, _bucketId?: string, excludedId?: ContentId) => excludedId,
    ],
    (bucket, excludedId) => {
      // Both ids are compared as strings, so '7' also excludes the item with the number 7. The
      // type is not compared.
      const contentList = bucket.contentList.filter(({ id }) => String(id) !== String(excludedId));
      // The spread makes a new bucket with the shorter list, so the stored one keeps all its
      // items.
      return contentList.length > 0 ? { ...bucket, contentList } : null;
    },
  );

/**
 * The instances created here are shared by all callers. A component that needs a cache of its own
 * calls a factory such as `makeGetPlaylistInfoById`, which builds a new selector on each call.
 */
export const ContentSelectors = {
  getState,
  getContents,
  getContent,
  getContentStartDate,
  getContentArrayByIds,
  getContentList: getContentArrayByIds,
  getBucketById,
  getBucketCanPaginate,
  getSection,
  getHeroes,
  getSectionCanPaginate,
  getSectionBucketsDenormalized: makeGetSectionBucketsDenormalized(),
  getContentsByEventId,
  getContentsByTag,
  getPlaylistInfoById: makeGetPlaylistInfoById(),
  getEPGChannelIdsByBucketId,

  // Factories of this form return the one shared selector, so two calls give the same function and
  // no separate cache.
  makeGetState: () => getState,
  makeGetContents: () => getContents,
  makeGetContent: () => getContent,
  makeGetContentStartDate: () => getContentStartDate,
  makeGetBucketById: () => getBucketById,
  makeGetBucketCanPaginate: () => getBucketCanPaginate,
  makeGetSection: () => getSection,
  makeGetHeroes: () => getHeroes,
  makeGetSectionCanPaginate: () => getSectionCanPaginate,
  makeGetSectionBucketsDenormalized,
  makeGetContentsByEventId: () => getContentsByEventId,
  makeGetContentsByTag: () => getContentsByTag,
  makeGetPlaylistInfoById,
  makeGetContentsByBucketId,
  makeGetDayGroups,
  makeGetTranslateYDistance: () => getTranslateYDistance,
};
