import { useIsScreenVisible } from './useIsScreenVisible';
import { useOnMount } from './useOnMount';
import { useOnReturn } from './useOnReturn';

const MIN_ABSENCE = 5 * 60_000;

/** Fetches a list without live updates on mount, and again when the user returns after a while. */
export function useFetchOnVisit(componentId: string, fetch: () => void, fetchAgain = fetch) {
  useOnMount(fetch);
  useOnReturn(fetchAgain, {
    minAbsence: MIN_ABSENCE,
    isVisible: useIsScreenVisible(componentId),
  });
}
