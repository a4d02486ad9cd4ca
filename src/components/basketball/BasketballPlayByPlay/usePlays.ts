import { useCallback } from 'react';
import type { BasketballPlayByPlayAction } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { ExternalProvider } from '@/api/externalProvider';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { useRequest } from '@/components/hooks/useRequest';
import { useIsConcealed } from '@/components/ui/Concealable';
import { BasketballPlayByPlayActions } from '@/store/basketballPlayByPlay/actions';
import { hasFetched } from '@/store/basketballPlayByPlay/reducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getOwn } from '@/utils/merge';

const NO_PLAYS: BasketballPlayByPlayAction[] = [];
const provider = ExternalProvider.NBA;

/** Fetches the plays of one period, or of all without one, page by page. */
export function usePlays(id: ContentId, period?: number) {
  const dispatch = useAppDispatch();
  // The panel beside the full-screen video covers this view, and can replace its plays in the store.
  const isCovered = useIsConcealed();
  const fetch = useCallback(() => {
    if (!isCovered) dispatch(BasketballPlayByPlayActions.fetchById({ id, provider, period }));
  }, [dispatch, id, isCovered, period]);
  const isUnsent = useRequest(fetch);
  useOnReturn(fetch);
  const slice = useAppSelector(state => state.basketballPlayByPlay);
  const { lastSeen, moreDataAvailable } = slice.paging;

  return {
    // The slice holds the plays of one period, which must not stand under another one.
    plays: (hasFetched(slice, id, period) && getOwn(slice.data, id)) || NO_PLAYS,
    failure: {
      hasFailed: slice.error && !slice.isNotFound,
      action: slice.error ? fetch : undefined,
    },
    paging: {
      isFetching: isUnsent || slice.isFetching,
      isFetchingNext: slice.isFetchingNext,
      hasNextPageFailed: slice.hasNextPageFailed,
      canFetchMore: moreDataAvailable,
      onEndReached: () =>
        dispatch(BasketballPlayByPlayActions.fetchNextById({ id, provider, lastSeen })),
    },
  };
}
