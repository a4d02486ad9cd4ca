/*
 * Scrolls a programme guide to the category of a tapped anchor. findCategory works out the offset
 * from the channels loaded so far. While the category may still be incomplete, the handler stores
 * the jump in a ref and requests a page; the effect calls the handler again when channels arrive,
 * so the two take turns until the scroll can happen.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { type ContentBucket, type ContentId, isContentEPG } from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { EPG_CATEGORY_SEPARATOR, EPG_CHANNEL_HEIGHT } from '@/components/epg/layout/sizes';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';

interface Options {
  bucket: ContentBucket;
  fetchNext: (page: { bucketId: string; rpp: number }) => void;
  listRef: RefObject<ListHandle | null>;
}

/** Returns the scroll offset of a category, and whether all of its channels are loaded. */
function findCategory({ categories = [], contentList }: ContentBucket, categoryId: ContentId) {
  const index = categories.findIndex(category => category.categoryId === categoryId);
  const next = categories[index + 1];
  const loaded = contentList.filter(isContentEPG).map(channel => channel.categoryId);
  // A category counts as complete once a channel of the next one is loaded. The last category has
  // no next one, so its jump goes on loading until no more data is available.
  const end = next ? loaded.indexOf(next.categoryId) : -1;

  const first = loaded.indexOf(categoryId);
  const upToTarget = new Set(categories.slice(0, index + 1).map(category => category.categoryId));
  const headings = new Set(
    (end < 0 ? loaded : loaded.slice(0, end)).filter(id => upToTarget.has(id)),
  );
  // For categories A, B and C with loaded channels A, A, B, C, a jump to B finds first = 2 and the
  // headings A and B. The offset is 1 separator + 2 channel heights + 15.
  return {
    isComplete: end >= 0,
    offset:
      first < 0
        ? undefined
        : (headings.size - 1) * EPG_CATEGORY_SEPARATOR + first * EPG_CHANNEL_HEIGHT + 15,
  };
}

/** Returns the anchor handler that scrolls to a category, fetching its channels first. */
export function useCategoryJump({ bucket, fetchNext, listRef }: Options) {
  const { bucketId, contentList, hasNextPageFailed, isFetchingNext, paging } = bucket;
  const pending = useRef<{ categoryId: ContentId; loadedCount: number }>(undefined);

  const scrollToEPGCategory = useStableCallback((categoryId: ContentId) => {
    if (isFetchingNext) return;
    const { isComplete, offset } = findCategory(bucket, categoryId);
    if (!isComplete && paging?.moreDataAvailable) {
      // The count lets the effect tell a page that brought channels from a response that did not.
      pending.current = { categoryId, loadedCount: contentList.length };
      fetchNext({ bucketId, rpp: SECTION_DEFAULTS.categoryJump.resultPerPage });
      return;
    }
    pending.current = undefined;
    if (offset === undefined) return;
    // The delay lets the list lay out the channels that have just loaded.
    setTimeout(() => listRef.current?.scrollToOffset({ offset, animated: true }), 50);
  });

  useEffect(() => {
    if (!pending.current || isFetchingNext) return;
    const { categoryId, loadedCount } = pending.current;
    // Dropping the jump after a failure keeps a later page from scrolling the list unexpectedly.
    if (hasNextPageFailed) pending.current = undefined;
    // A response with programmes ends `isFetchingNext` too, and brings no channels.
    else if (contentList.length > loadedCount) scrollToEPGCategory(categoryId);
  }, [contentList.length, hasNextPageFailed, isFetchingNext, scrollToEPGCategory]);

  return scrollToEPGCategory;
}
