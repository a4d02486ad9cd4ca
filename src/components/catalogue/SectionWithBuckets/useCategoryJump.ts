import { type RefObject, useEffect, useRef } from 'react';
import { type ContentBucket, type ContentId, isBucketEPG, isContentEPG } from '@/api/contentModel';
import { EPG_CATEGORY_SEPARATOR, EPG_CHANNEL_HEIGHT } from '@/components/epg/layout';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';

interface Page {
  bucket?: ContentBucket;
  fetchNext: (page: { bucketId: string; rpp: number }) => void;
  refList: RefObject<ListHandle | null>;
}

const CHANNELS_PER_PAGE = 18;

/** How far down a guide its category begins, and whether all of the category is there. */
function findCategory({ categories = [], contentList }: ContentBucket, categoryId: ContentId) {
  const place = categories.findIndex(category => category.categoryId === categoryId);
  const next = categories[place + 1];
  const loaded = contentList.filter(isContentEPG).map(channel => channel.categoryId);
  const end = next ? loaded.indexOf(next.categoryId) : -1;

  const first = loaded.indexOf(categoryId);
  const upToTarget = new Set(categories.slice(0, place + 1).map(category => category.categoryId));
  const headings = new Set(
    (end < 0 ? loaded : loaded.slice(0, end)).filter(id => upToTarget.has(id)),
  );
  return {
    isComplete: end >= 0,
    offset:
      first < 0
        ? undefined
        : (headings.size - 1) * EPG_CATEGORY_SEPARATOR + first * EPG_CHANNEL_HEIGHT + 15,
  };
}

/** Takes the page to a category of its guide, once all channels up to its end have been fetched. */
export function useCategoryJump({ bucket, fetchNext, refList }: Page) {
  const awaited = useRef<ContentId>(undefined);

  const scrollToEPGCategory = useStableCallback((categoryId: ContentId) => {
    if (!bucket || !isBucketEPG(bucket) || bucket.isFetchingNext) return;
    const { isComplete, offset } = findCategory(bucket, categoryId);
    if (!isComplete && bucket.paging?.moreDataAvailable) {
      awaited.current = categoryId;
      fetchNext({ bucketId: bucket.bucketId, rpp: CHANNELS_PER_PAGE });
      return;
    }
    awaited.current = undefined;
    if (offset === undefined) return;
    // The channels that have just come are drawn first.
    setTimeout(() => refList.current?.scrollToOffset({ offset, animated: true }), 50);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again when channels have come
  useEffect(() => {
    if (awaited.current !== undefined) scrollToEPGCategory(awaited.current);
  }, [bucket?.contentList.length]);

  return scrollToEPGCategory;
}
