import { type RefObject, useEffect, useRef } from 'react';
import type { BucketShortcuts } from '@/api/content';
import type { ContentBucket, ContentId } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';

interface Page {
  buckets: ContentBucket[];
  shortcuts?: BucketShortcuts['items'];
  fetchNext: (page: { lastSeen: string; rpp: number }) => void;
  refList: RefObject<ListHandle | null>;
}

const ITEMS_PER_BUCKET = 20;

/** Takes the page to a bucket by its shortcut, and fetches the bucket first when it is missing. */
export function useBucketJump({ buckets, shortcuts = [], fetchNext, refList }: Page) {
  const awaited = useRef<ContentId>(undefined);

  const scrollToBucketExid = useStableCallback((exid: ContentId, place: number) => {
    const index = buckets.findIndex(bucket => bucket.exid === String(exid));
    if (index >= 0) {
      awaited.current = undefined;
      // The bucket comes to stand right below the top bar.
      const { GUTTER, TOP_BAR_HEIGHT } = StyleMetrics;
      const viewOffset = GUTTER - getStatusBarHeight() - TOP_BAR_HEIGHT;
      refList.current?.scrollToIndex({ index, animated: true, viewOffset });
      return;
    }
    // A page begins after its cursor: this one brings the bucket before the wanted one, and that.
    const cursor = shortcuts[place - 2];
    if (!cursor) return;
    awaited.current = exid;
    fetchNext({ lastSeen: cursor.exid, rpp: ITEMS_PER_BUCKET });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again when buckets have come
  useEffect(() => {
    if (awaited.current !== undefined) scrollToBucketExid(awaited.current, 0);
  }, [buckets.length]);

  return scrollToBucketExid;
}
