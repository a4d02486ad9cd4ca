import { type RefObject, useEffect, useRef } from 'react';
import type { BucketShortcuts } from '@/api/content';
import type { ContentBucket, ContentId } from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/pageSizes';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';

interface Options {
  componentId: string;
  buckets: ContentBucket[];
  shortcuts?: BucketShortcuts['items'];
  isFetchingNext?: boolean;
  fetchNext: (page: { lastSeen: string; rpp: number }) => void;
  listRef: RefObject<ListHandle | null>;
}

interface Jump {
  exid: string;
  /** The cursor of the page that holds the bucket, until that page has been requested. */
  cursor?: string;
  /** Where the list was when the user tapped the anchor. */
  offset?: number;
  isFetched?: boolean;
}

/** Returns the anchor handler that scrolls to a bucket, fetching it first if it is not loaded. */
export function useBucketJump({
  componentId,
  buckets,
  shortcuts = [],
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
    const { exid, cursor, offset, isFetched } = pending.current;
    const index = buckets.findIndex(bucket => bucket.exid === exid);
    // The page that is loading may hold the bucket.
    if (index < 0 && isFetchingNext) return;
    if (index < 0 && cursor) {
      pending.current = { exid, offset, isFetched: true };
      fetchNext({ lastSeen: cursor, rpp: SECTION_DEFAULTS.bucketJump.resultPerPage });
      return;
    }
    pending.current = undefined;
    const hasScrolled = listRef.current?.getScrollOffset() !== offset;
    if (index < 0 || hasScrolled) return;
    // The offset puts the row just below the top bar.
    const { GUTTER, TOP_BAR_HEIGHT } = StyleMetrics;
    const viewOffset = GUTTER - getStatusBarHeight() - TOP_BAR_HEIGHT;
    // The skipped rows load next, and an animation would miss the target once they are above it.
    listRef.current?.scrollToIndex({ index, animated: !isFetched, viewOffset });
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
