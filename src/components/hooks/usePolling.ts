import { useEffect } from 'react';
import { useIsInView } from '@/components/contexts/VisibilityContext';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector } from '@/store/hooks';
import { useStableCallback } from './useStableCallback';

/** Calls back at an interval while the caller is in view, for data that no live updates reach. */
export function usePolling(callback: () => void, interval: number, isNeeded = true) {
  const poll = useStableCallback(callback);
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const isPolling = useIsInView() && isNeeded && !isOffline;
  useEffect(() => {
    if (!isPolling) return;
    const timer = setInterval(poll, interval);
    return () => clearInterval(timer);
  }, [interval, isPolling, poll]);
}
