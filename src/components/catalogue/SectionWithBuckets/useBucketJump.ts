import { type RefObject, useEffect, useRef } from 'react';
import type { BucketShortcuts } from '@/api/content';
import type { ContentBucket, ContentId } from '@/api/contentModel';
import { SECTION_DEFAULTS } from '@/api/sectionDefaults';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';

interface Options {
  buckets: ContentBucket[];
  shortcuts?: BucketShortcuts['items'];
  fetchNext: (page: { lastSeen: string; rpp: number }) => void;
  listRef: RefObject<ListHandle | null>;
}

/** Returns the anchor handler that scrolls to a bucket, fetching it first if it is not loaded. */
export function useBucketJump({ buckets, shortcuts = [], fetchNext, listRef }: Options) {
  const bucketExidToScrollTo = useRef<ContentId>(undefined);

  const scrollToBucketExid = useStableCallback((exid: ContentId, anchorIndex: number) => {
    const index = buckets.findIndex(bucket => bucket.exid === String(exid));
    if (index >= 0) {
      bucketExidToScrollTo.current = undefined;
      // The offset puts the row just below the top bar.
      const { GUTTER, TOP_BAR_HEIGHT } = StyleMetrics;
      const viewOffset = GUTTER - getStatusBarHeight() - TOP_BAR_HEIGHT;
      listRef.current?.scrollToIndex({ index, animated: true, viewOffset });
      return;
    }
    // A page starts after its cursor, so this one holds the target and the bucket before it.
    const cursor = shortcuts[anchorIndex - 2];
    if (!cursor) return;
    bucketExidToScrollTo.current = exid;
    fetchNext({ lastSeen: cursor.exid, rpp: SECTION_DEFAULTS.bucketJump.resultPerPage });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: retries when more buckets have loaded
  useEffect(() => {
    if (bucketExidToScrollTo.current !== undefined)
      scrollToBucketExid(bucketExidToScrollTo.current, 0);
  }, [buckets.length]);

  return scrollToBucketExid;
}
