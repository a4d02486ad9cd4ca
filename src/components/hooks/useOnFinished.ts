import { useEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

/** Calls `callback` each time `isBusy` turns from true to false. */
export function useOnFinished(isBusy: boolean, callback: () => void) {
  const wasBusy = useRef(isBusy);
  const onFinished = useStableCallback(callback);
  useEffect(() => {
    if (wasBusy.current && !isBusy) onFinished();
    wasBusy.current = isBusy;
  }, [isBusy, onFinished]);
}
