import { useMemo, useState } from 'react';

export interface Paging {
  /** The first page or a refresh is loading. */
  isFetching?: boolean;
  isFetchingNext?: boolean;
  /** There is another page. */
  canFetchMore?: boolean;
  /** Retry takes the spinner's place, and the end of the list requests nothing by itself. */
  hasNextPageFailed?: boolean;
  /** Requests the next page. Called only if there is one and none is loading. */
  onEndReached?: () => void;
}

/** Returns the props with which FlashList requests the next page when its end is near. */
export function useNextPage<Item>(
  data: readonly Item[],
  { isFetching, isFetchingNext, canFetchMore, hasNextPageFailed, onEndReached }: Paging,
) {
  const isPending = Boolean(isFetching || isFetchingNext);
  const [requests, setRequests] = useState({ isPending, finished: 0 });
  if (requests.isPending !== isPending) {
    setRequests({ isPending, finished: requests.finished + (isPending ? 0 : 1) });
  }

  return {
    // FlashList reports its end once per array. After a response that has changed nothing, a list at
    // its end needs a new one to page on.
    // biome-ignore lint/correctness/useExhaustiveDependencies: see above
    data: useMemo(() => [...data], [data, requests.finished]),
    onEndReached: canFetchMore && !isPending && !hasNextPageFailed ? onEndReached : undefined,
  };
}
