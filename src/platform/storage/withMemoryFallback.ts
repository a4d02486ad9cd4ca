import { createSignal } from '@/utils/signal';
import { sleep } from '@/utils/sleep';
import type { KeyValueStore, StoragePort } from './types';

const TIMEOUT = 5000;
const RETRY_DELAY = 1000;

/** An IndexedDB request can hang forever, which would block all later writes. */
const withTimeout = <T>(request: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(reject, TIMEOUT, new Error('The storage timed out'));
    request.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** Keeps the app working when the storage is blocked, full, broken or unresponsive. */
export function withMemoryFallback(device: KeyValueStore): StoragePort {
  const unsaved = new Map<string, string | null>();
  const failure = createSignal<boolean>();
  let failing = false;
  let saving = Promise.resolve();
  let isRetryPending = false;

  const setFailing = (isFailing: boolean) => {
    if (isFailing === failing) return;
    failing = isFailing;
    failure.send(isFailing);
  };

  /** Returns whether a write has failed. */
  const saveAll = async () => {
    let hasFailed = false;
    for (const [key, value] of [...unsaved]) {
      try {
        await withTimeout(value === null ? device.remove(key) : device.set(key, value));
        if (unsaved.get(key) === value) unsaved.delete(key);
      } catch {
        hasFailed = true;
      }
    }
    if (unsaved.size === 0) setFailing(false);
    return hasFailed;
  };

  /** A busy device can miss one timeout, so only a second failure is reported. */
  const retry = async () => {
    isRetryPending = true;
    await sleep(RETRY_DELAY);
    saving = saving.then(async () => {
      if (await saveAll()) setFailing(true);
      isRetryPending = false;
    });
  };

  // Writes are queued, so that an older value never overwrites a newer one.
  const write = (key: string, value: string | null) => {
    unsaved.set(key, value);
    saving = saving.then(async () => {
      if ((await saveAll()) && !isRetryPending) retry();
    });
    return saving;
  };

  return {
    async get(key) {
      const newest = unsaved.get(key);
      if (newest !== undefined) return newest;
      try {
        return await withTimeout(device.get(key));
      } catch {
        return null;
      }
    },
    set: write,
    remove: key => write(key, null),
    onFailing(listener) {
      listener(failing);
      return failure.listen(listener);
    },
  };
}
