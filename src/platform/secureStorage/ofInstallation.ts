import { randomDigits } from '@/platform/randomDigits';
import type { KeyValueStore } from '@/platform/storage/types';

const KEY = 'installation';

/**
 * iOS keeps what is in its key store when the app is deleted. Each value carries the mark of the
 * installation that wrote it, which lies in the plain storage: a new one starts signed out.
 */
export function ofInstallation(secrets: KeyValueStore, texts: KeyValueStore): KeyValueStore {
  let reading: Promise<string> | undefined;

  const readMark = async () => {
    const kept = await texts.get(KEY);
    if (kept) return kept;
    const mark = randomDigits(16);
    await texts.set(KEY, mark);
    return mark;
  };
  const getMark = () => {
    reading ??= readMark().catch(error => {
      reading = undefined;
      throw error;
    });
    return reading;
  };

  return {
    async get(key) {
      const mark = await getMark();
      const value = await secrets.get(key);
      return value?.startsWith(mark) ? value.slice(mark.length) : null;
    },
    set: async (key, value) => secrets.set(key, (await getMark()) + value),
    remove: key => secrets.remove(key),
  };
}
