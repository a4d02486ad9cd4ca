import { useState } from 'react';
import { sleep } from '@/utils/sleep';

/** The spinner stays this long, so that an instant refresh is visible. */
const MIN_DURATION = 600;

/** Refreshing ends when `isFetching` changes or when `onRefresh` has settled. */
export function useRefresh(onRefresh: (() => unknown) | undefined, isFetching = false) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [wasFetching, setWasFetching] = useState(isFetching);
  if (wasFetching !== isFetching) {
    setWasFetching(isFetching);
    setIsRefreshing(false);
  }

  async function refresh() {
    if (!onRefresh) return;
    setIsRefreshing(true);
    try {
      await Promise.all([onRefresh(), sleep(MIN_DURATION)]);
    } finally {
      setIsRefreshing(false);
    }
  }
  return { isRefreshing, refresh };
}
