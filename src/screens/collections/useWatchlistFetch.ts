import { useState } from 'react';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useRequest } from '@/components/hooks/useRequest';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector } from '@/store/hooks';
import { WatchlistSelectors } from '@/store/watchlist/selectors';

/** Fetches on mount. After a failed fetch, `failure` replaces the screen's empty state. */
export function useWatchlistFetch(fetch: () => void, flag: 'isFetching' | 'isFetchingById') {
  const { [flag]: isFetching, error } = useAppSelector(WatchlistSelectors.getNormalizedState);
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const isUnsent = useRequest(fetch);

  // All watchlist requests share the slice's error, so it counts only as this fetch ends.
  const [hasFailed, setHasFailed] = useState(false);
  useOnFinished(isFetching, () => setHasFailed(error !== undefined));

  const failure: NoResultsProps | undefined =
    hasFailed || isOffline ? { icon: 'Watchlist', hasFailed, action: fetch } : undefined;
  return { isLoading: isUnsent || isFetching, failure };
}
