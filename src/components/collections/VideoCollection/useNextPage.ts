import { useMemo } from 'react';
import type { PagingInfo } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';

/**
 * Returns the `onEndReached` of a collection. It changes with each page received and at no other
 * time, because a new callback re-arms the paging trigger.
 */
export function useNextPage(
  paging: PagingInfo | undefined,
  isFetchingNext: boolean | undefined,
  fetchNext: (paging: PagingInfo) => void,
) {
  const request = useStableCallback((current: PagingInfo) => {
    if (!isFetchingNext) fetchNext(current);
  });
  return useMemo(
    () => (paging?.moreDataAvailable ? () => request(paging) : undefined),
    [paging, request],
  );
}
