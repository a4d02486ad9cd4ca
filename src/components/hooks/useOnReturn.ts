import { useEffect, useRef } from 'react';
import { useIsInView } from '@/components/contexts/VisibilityContext';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector } from '@/store/hooks';
import { useStableCallback } from './useStableCallback';

/** A busy match can publish more messages in this time than the realtime service repeats. */
const SHORT_ABSENCE = 30_000;
/** For a list without live updates. */
export const LIST_ABSENCE = 5 * 60_000;

/** For the catalogue, which changes more slowly. */
export const CATALOGUE_ABSENCE = 30 * 60_000;

/**
 * Calls back when the user returns after a while on other screens, or with the app in the background or
 * offline.
 */
export function useOnReturn(callback: () => void, minAbsence = SHORT_ABSENCE) {
  const isInView = useIsInView();
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const isAway = !isInView || isOffline;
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
