import type { ContentId } from '@/api/contentModel';
import { useRequest } from '@/components/hooks/useRequest';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector } from '@/store/hooks';
import { WatchlistSelectors } from '@/store/watchlist/selectors';

/** Fetches a list on mount, and returns its status. `failure` replaces the screen's empty state. */
export function useWatchlistFetch(fetch: () => void, list: ContentId) {
  const status = useAppSelector(state => WatchlistSelectors.getListStatus(state, list));
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const isUnsent = useRequest(fetch);

  const hasFailed = status?.error === true;
  const failure: NoResultsProps | undefined =
    hasFailed || isOffline ? { icon: 'Watchlist', hasFailed, action: fetch } : undefined;
  return {
    isFetching: isUnsent || status?.isFetching === true,
    isFetchingNext: status?.isFetchingNext,
    hasNextPageFailed: status?.hasNextPageFailed,
    failure,
  };
}
