import type { NativeScrollEvent } from 'react-native';
import type { Partition } from '@/api/partitions';
import { useAppStore } from '@/store/hooks';
import { PartitionsActions } from '@/store/partitions/actions';

const END_THRESHOLD = 200;

/** Returns the scroll view props that fetch more options near the end of the list. */
export function useOptionPaging(partition?: Partition) {
  const store = useAppStore();

  function onScroll({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (contentSize.height - layoutMeasurement.height - contentOffset.y > END_THRESHOLD) return;
    if (!partition?.options.pagingResponse.moreDataAvailable) return;
    if (store.getState().partitions.isFetchingOptions) return;
    store.dispatch(
      PartitionsActions.fetchPartitionOptionsNextPageRequest({
        partitionName: partition.name,
        lastSeen: partition.options.pagingResponse.lastSeen,
      }),
    );
  }

  return { onScroll, scrollEventThrottle: 100 };
}
