import { createSignal } from '@/utils/signal';
import type { KeyValueStore, StoragePort } from './types';

const PATIENCE = 5000;

/** A browser's storage can leave a request without any answer, and a write would hold up the next. */
const inTime = <T>(answer: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(reject, PATIENCE, new Error('The storage does not answer'));
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** Keeps the app going when the device's storage is blocked, full, broken or silent. */
export function outliveFailures(device: KeyValueStore): StoragePort {
  const unsaved = new Map<string, string | null>();
  const failure = createSignal<boolean>();
  let failing = false;
  let saving = Promise.resolve();

  const report = (now: boolean) => {
    if (now === failing) return;
    failing = now;
    failure.send(now);
  };

  const saveAll = async () => {
    for (const [key, value] of [...unsaved]) {
      try {
        await inTime(value === null ? device.remove(key) : device.set(key, value));
        if (unsaved.get(key) === value) unsaved.delete(key);
      } catch {
        report(true);
      }
    }
    if (unsaved.size === 0) report(false);
  };

  // One after another, so that an older value never lands on a newer one.
  const write = (key: string, value: string | null) => {
    unsaved.set(key, value);
    saving = saving.then(saveAll);
    return saving;
  };

  return {
    async get(key) {
      const newest = unsaved.get(key);
      if (newest !== undefined) return newest;
      try {
        return await inTime(device.get(key));
      } catch {
        report(true);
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
