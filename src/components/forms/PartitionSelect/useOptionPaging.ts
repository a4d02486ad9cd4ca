import { useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';
import type { Partition } from '@/api/partitions';
import { useOnContentFit } from '@/components/hooks/useOnContentFit';
import { useAppStore } from '@/store/hooks';
import { PartitionsActions } from '@/store/partitions/actions';

const END_THRESHOLD = 200;

export const fetchNextOptions = ({ name, options }: Partition) =>
  PartitionsActions.fetchPartitionOptionsNextPageRequest({
    partitionName: name,
    lastSeen: options.pagingResponse.lastSeen,
  });

/** Returns the scroll view props that fetch more options when the end of the list is near. */
export function useOptionPaging(partition?: Partition) {
  const store = useAppStore();
  const paging = partition?.options.pagingResponse;
  // Compared by value, so that a response that repeats its cursor is not requested over and over.
  const nextPage = paging?.moreDataAvailable ? `${partition?.name}/${paging.lastSeen}` : undefined;
  const requested = useRef<string>(undefined);
  useLayoutEffect(() => {
    if (requested.current !== nextPage) requested.current = undefined;
  }, [nextPage]);

  function fetchNext() {
    if (!partition || !paging?.moreDataAvailable) return;
    // A failed page waits for Retry, which the user may have to scroll to.
    if (store.getState().partitions.isFetchingOptions || requested.current === nextPage) return;
    requested.current = nextPage;
    store.dispatch(fetchNextOptions(partition));
  }

  function onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const distance = contentSize.height - layoutMeasurement.height - contentOffset.y;
    if (distance <= END_THRESHOLD) fetchNext();
  }

  return { ...useOnContentFit(fetchNext), onScroll, scrollEventThrottle: 100 };
}
