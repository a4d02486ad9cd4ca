import { type RefObject, useEffect, useRef } from 'react';
import type { BucketShortcuts } from '@/api/content';
import type { ContentId } from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import type { SectionData } from '@/components/hooks/useSection';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';

interface Options extends Pick<SectionData, 'buckets' | 'bucketIds' | 'fetchNext'> {
  componentId: string;
  shortcuts?: BucketShortcuts['items'];
  canFetchMore?: boolean;
  isFetchingNext?: boolean;
  listRef: RefObject<ListHandle | null>;
}

interface Jump {
  exid: string;
  /** The cursor of the page that should hold the bucket, until that page has been requested. */
  cursor?: string;
  /** Where the list was when the user tapped the anchor. */
  offset?: number;
  /** The number of buckets before the last request. */
  loadedCount?: number;
}

/** Returns the anchor handler that scrolls to a bucket, fetching it first if it is not loaded. */
export function useBucketJump({
  componentId,
  buckets,
  bucketIds = [],
  shortcuts = [],
  canFetchMore = false,
  isFetchingNext,
  fetchNext,
  listRef,
}: Options) {
  const pending = useRef<Jump>(undefined);
  useScreenEvents(componentId, {
    didDisappear: () => {
      pending.current = undefined;
    },
  });

  const proceed = useStableCallback(() => {
    if (!pending.current) return;
    const { exid, cursor, offset, loadedCount } = pending.current;
    const index = buckets.findIndex(bucket => bucket.exid === exid);
    const isMissing = index < 0 && !bucketIds.includes(exid);
    // The page that is loading may hold the bucket.
    if (isMissing && isFetchingNext) return;
    const hasScrolled = listRef.current?.getScrollOffset() !== offset;
    // Where the shortcuts skip buckets or have another order, it can be on any of the next pages.
    const isFurtherOn = canFetchMore && bucketIds.length !== loadedCount;
    if (isMissing && !hasScrolled && (cursor || isFurtherOn)) {
      pending.current = { exid, offset, loadedCount: cursor ? 0 : bucketIds.length };
      fetchNext({ lastSeen: cursor, rpp: SECTION_DEFAULTS.bucketJump.resultPerPage });
      return;
    }
    pending.current = undefined;
    if (index < 0 || hasScrolled) return;
    // The offset puts the row just below the top bar.
    const { GUTTER, TOP_BAR_HEIGHT } = StyleMetrics;
    const viewOffset = GUTTER - getStatusBarHeight() - TOP_BAR_HEIGHT;
    // The skipped rows load next, and an animation would miss the target once they are above it.
    const animated = loadedCount === undefined;
    listRef.current?.scrollToIndex({ index, animated, viewOffset });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when a page has arrived or failed
  useEffect(proceed, [buckets.length, isFetchingNext]);

  return useStableCallback((exid: ContentId, anchorIndex: number) => {
    pending.current = {
      exid: String(exid),
      // A page starts after its cursor, so this one holds the target and the bucket before it.
      cursor: shortcuts[anchorIndex - 2]?.exid,
      offset: listRef.current?.getScrollOffset(),
    };
    proceed();
  });
}
