import { useCallback } from 'react';
import type { BasketballPlayByPlayAction } from '@/api/basketball';
import type { ContentId } from '@/api/contentModel';
import { ExternalProvider } from '@/api/externalProvider';
import { useOnReturn } from '@/components/hooks/useOnReturn';
import { useRequest } from '@/components/hooks/useRequest';
import { BasketballPlayByPlayActions } from '@/store/basketballPlayByPlay/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getOwn } from '@/utils/merge';

const NO_PLAYS: BasketballPlayByPlayAction[] = [];
const provider = ExternalProvider.NBA;

/** Fetches the plays of one period, or of all without one, page by page. */
export function usePlays(id: ContentId, period?: number) {
  const dispatch = useAppDispatch();
  const fetch = useCallback(
    () => dispatch(BasketballPlayByPlayActions.fetchById({ id, provider, period })),
    [dispatch, id, period],
  );
  const isUnsent = useRequest(fetch);
  useOnReturn(fetch);
  const { data, paging, isFetchingNext, error, ...slice } = useAppSelector(
    state => state.basketballPlayByPlay,
  );
  const isFetching = isUnsent || slice.isFetching;

  return {
    plays: isFetching ? NO_PLAYS : (getOwn(data, id) ?? NO_PLAYS),
    isFetching,
    canFetchMore: paging.moreDataAvailable,
    hasFailed: error,
    fetch,
    fetchNext() {
      // The list reports its end again after every live play, which would repeat the page.
      if (isFetchingNext) return;
      dispatch(
        BasketballPlayByPlayActions.fetchNextById({ id, provider, lastSeen: paging.lastSeen }),
      );
    },
  };
}
