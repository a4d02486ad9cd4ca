/*
 * Reads the reachability from the browser anew for each fetch and each connection event.
 */
import type { NetworkPort, Reachability } from './types';

// Only some browsers report the connection type.
const connection = (navigator as Navigator & { connection?: EventTarget & { type?: string } })
  .connection;

/**
 * A missing or other connection type counts as wifi.
 */
const getReachability = (): Reachability => ({
  isConnected: navigator.onLine,
  type: connection?.type === 'cellular' ? 'cellular' : 'wifi',
});

export const network: NetworkPort = {
  fetch: async () => getReachability(),
  onChange(listener) {
    // One function per subscription, since removal needs the same reference that was added.
    const notify = () => listener(getReachability());
    addEventListener('online', notify);
    addEventListener('offline', notify);
    connection?.addEventListener('change', notify);
    return () => {
      removeEventListener('online', notify);
      removeEventListener('offline', notify);
      connection?.removeEventListener('change', notify);
    };
  },
};
