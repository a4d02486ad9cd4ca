import { useOnMount } from './useOnMount';
import { LIST_ABSENCE, useOnReturn } from './useOnReturn';
import { usePolling } from './usePolling';

/** Fetches a list without live updates on mount, and again before the user sees it outdated. */
export function useFetchOnVisit(fetch: () => void, fetchAgain = fetch) {
  useOnMount(fetch);
  useOnReturn(fetchAgain, LIST_ABSENCE);
  usePolling(fetchAgain, LIST_ABSENCE);
}
