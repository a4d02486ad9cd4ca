import type { NetworkPort, Reachability } from './types';

// Only some browsers tell what the connection is.
const connection = (navigator as Navigator & { connection?: { type?: string } }).connection;

const current = (): Reachability => ({
  isConnected: navigator.onLine,
  type: connection?.type === 'cellular' ? 'cellular' : 'wifi',
});

export const network: NetworkPort = {
  fetch: async () => current(),
  onChange(listener) {
    const tell = () => listener(current());
    addEventListener('online', tell);
    addEventListener('offline', tell);
    return () => {
      removeEventListener('online', tell);
      removeEventListener('offline', tell);
    };
  },
};
