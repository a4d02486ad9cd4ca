import { useIsScreenVisible } from './useIsScreenVisible';
import { useOnMount } from './useOnMount';
import { LIST_ABSENCE, useOnReturn } from './useOnReturn';

/** Fetches a list without live updates on mount, and again when the user returns after a while. */
export function useFetchOnVisit(componentId: string, fetch: () => void, fetchAgain = fetch) {
  useOnMount(fetch);
  useOnReturn(fetchAgain, {
    minAbsence: LIST_ABSENCE,
    isVisible: useIsScreenVisible(componentId),
  });
}
