import { startupConfig } from '@/config/device';

const TIMEOUT = 15_000;

/** Waits until no other tab of the app runs such a task. */
export function runAlone<T>(task: () => Promise<T>): Promise<T> {
  // Without HTTPS there are no locks, but then each tab also has a session of its own.
  if (!isSecureContext) return task();
  const signal = AbortSignal.timeout(TIMEOUT);
  return navigator.locks
    .request(`velk ${startupConfig.realm} tokens`, { signal }, task)
    .catch((error: unknown) => {
      // The browser may have suspended the tab that holds the lock.
      if (error === signal.reason) return task();
      throw error;
    });
}
