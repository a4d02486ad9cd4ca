import { useState } from 'react';

const NONE = Symbol('no request');

/**
 * Whether the last request for a next page has ended without moving the list on. `paging` is any
 * value that changes with each page received. A slice's `error` cannot tell, because the slice's
 * other requests set it too.
 */
export function useHasNextPageFailed(isFetchingNext: boolean | undefined, paging: unknown) {
  const [requested, setRequested] = useState<unknown>(NONE);
  const current = isFetchingNext || requested === paging ? paging : NONE;
  if (current !== requested) setRequested(() => current);
  return !isFetchingNext && current !== NONE;
}
