import { randomDigits } from '@/platform/randomDigits';
import type { KeyValueStore } from '@/platform/storage/types';

const KEY = 'installation';

/**
 * The iOS keychain survives an uninstall. Each value is prefixed with an installation id stored in
 * plain storage, so that a reinstalled app starts signed out.
 */
export function scopeToInstallation(
  secrets: KeyValueStore,
  plainStorage: KeyValueStore,
): KeyValueStore {
  let idPromise: Promise<string> | undefined;

  const loadId = async () => {
    const stored = await plainStorage.get(KEY);
    if (stored) return stored;
    const id = randomDigits(16);
    await plainStorage.set(KEY, id);
    return id;
  };
  const getId = () => {
    idPromise ??= loadId().catch(error => {
      idPromise = undefined;
      throw error;
    });
    return idPromise;
  };

  return {
    async get(key) {
      const id = await getId();
      const value = await secrets.get(key);
      return value?.startsWith(id) ? value.slice(id.length) : null;
    },
    set: async (key, value) => secrets.set(key, (await getId()) + value),
    remove: key => secrets.remove(key),
  };
}
