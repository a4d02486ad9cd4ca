import { useEffect, useRef } from 'react';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector } from '@/store/hooks';
import { useIsAppActive } from './useIsAppActive';
import { useStableCallback } from './useStableCallback';

/** A busy match can publish more messages in this time than the realtime service repeats. */
const SHORT_ABSENCE = 30_000;
/** For a list without live updates. */
export const LIST_ABSENCE = 5 * 60_000;

/** For the catalogue, which changes more slowly. */
export const CATALOGUE_ABSENCE = 30 * 60_000;

interface Options {
  minAbsence?: number;
  /** Set to false while another screen covers the caller's, which also counts as an absence. */
  isVisible?: boolean;
}

/** Calls back when the user returns after a while in which the app was in the background or offline. */
export function useOnReturn(
  callback: () => void,
  { minAbsence = SHORT_ABSENCE, isVisible = true }: Options = {},
) {
  const isAppActive = useIsAppActive();
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const isAway = !isAppActive || isOffline || !isVisible;
  const awaySince = useRef<number>(undefined);
  const onReturn = useStableCallback(callback);

  useEffect(() => {
    if (isAway) {
      awaySince.current ??= Date.now();
      return;
    }
    const wasLong = awaySince.current !== undefined && Date.now() - awaySince.current >= minAbsence;
    awaySince.current = undefined;
    if (wasLong) onReturn();
  }, [isAway, minAbsence, onReturn]);
}
