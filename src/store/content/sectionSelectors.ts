import { createSelector, weakMapMemoize } from 'reselect';
import {
  type ContentBucket,
  type ContentItem,
  isBucketEPG,
  isContentEPG,
  isContentVod,
} from '@/api/contentModel';
import { hasSameElements } from '@/store/lists';
import type { RootState } from '@/store/slices';
import { getDenormalizedBucket, getSection } from './baseSelectors';
import { generatePlaceholderProgramme } from './programmes';
import { isRowShown } from './sections';
import { calculateTranslateYDistance, groupVideosByDay } from './unused';

const getDenormalizedBuckets = (state: RootState, section: string) =>
  getSection(state, section).bucketIds.flatMap(
    bucketId => getDenormalizedBucket(state, bucketId) ?? [],
  );

const withPlaceholder = weakMapMemoize((item: ContentItem) => {
  const first = isContentEPG(item) ? item.programmes[0] : undefined;
  if (!first || !isContentEPG(item)) return item;
  return { ...item, programmes: [generatePlaceholderProgramme(first), ...item.programmes] };
});
const withPlaceholders = weakMapMemoize((guide: ContentBucket) => ({
  ...guide,
  contentList: guide.contentList.map(withPlaceholder),
}));

/**
 * Selects a section's non-empty buckets. With `hasPlaceholders`, a guide that is the only bucket
 * gets a placeholder before each channel's first programme.
 */
export const makeGetSectionBucketsDenormalized = () =>
  weakMapMemoize(
    (state: RootState, section: string, hasPlaceholders = false) => {
      const buckets = getDenormalizedBuckets(state, section).filter(isRowShown);
      const [first] = buckets;
      return hasPlaceholders && first && buckets.length === 1 && isBucketEPG(first)
        ? [withPlaceholders(first)]
        : buckets;
    },
    { resultEqualityCheck: hasSameElements },
  );

/** Groups a section's videos by the day they were watched. */
export const makeGetDayGroups = () => {
  const getVideos = weakMapMemoize(
    (state: RootState, section: string) =>
      getDenormalizedBuckets(state, section)
        .flatMap(({ contentList }) => contentList)
        .filter(isContentVod),
    { resultEqualityCheck: hasSameElements },
  );
  return createSelector([getVideos], groupVideosByDay);
};

/** The mean height of a section's cards. */
export function getTranslateYDistance(
  state: RootState,
  section: string,
  videoCardHeight: number,
  playlistCardHeight: number,
) {
  const buckets = getDenormalizedBuckets(state, section);
  return buckets.length > 0 && videoCardHeight && playlistCardHeight
    ? calculateTranslateYDistance(buckets, videoCardHeight, playlistCardHeight)
    : 0;
}
