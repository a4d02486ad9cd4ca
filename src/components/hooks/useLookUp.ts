import { useEffect, useRef } from 'react';
import { useIsInView } from '@/components/contexts/VisibilityContext';
import { useStableCallback } from './useStableCallback';

/** All viewers receive a live message at once, so their requests are spread over this time. */
const SPREAD = 20_000;
/** Some feeds contradict themselves with every message. */
const MIN_INTERVAL = 60_000;

/** Requests live data again while it is in view and known to be missing, incomplete or wrong. */
export function useLookUp(isNeeded: boolean, request: () => void) {
  const isInView = useIsInView();
  const earliest = useRef(0);
  const lookUp = useStableCallback(() => {
    earliest.current = Date.now() + MIN_INTERVAL;
    request();
  });

  useEffect(() => {
    if (!isNeeded || !isInView) return;
    let timer: ReturnType<typeof setTimeout>;
    function schedule() {
      const delay = Math.max(Math.random() * SPREAD, earliest.current - Date.now());
      timer = setTimeout(() => {
        lookUp();
        schedule();
      }, delay);
    }
    schedule();
    return () => clearTimeout(timer);
  }, [isInView, isNeeded, lookUp]);
}
