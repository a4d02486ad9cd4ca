import { useState } from 'react';

/** So that a refresh which is done at once can be seen. */
const SHORTEST = 600;

/** Refreshing ends when the fetch is seen to begin or end, or when the call has settled. */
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
      await Promise.all([onRefresh(), new Promise(resolve => setTimeout(resolve, SHORTEST))]);
    } finally {
      setIsRefreshing(false);
    }
  }
  return { isRefreshing, refresh };
}
