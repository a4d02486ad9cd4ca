import { readId } from '@/platform/storage/readId';
import type { KeyValueStore } from '@/platform/storage/types';
import { shareAttempt } from '@/utils/shareAttempt';

/**
 * The iOS keychain survives an uninstall. Each value is prefixed with an installation id stored in
 * plain storage, so that a reinstalled app starts signed out.
 */
export function scopeToInstallation(
  secrets: KeyValueStore,
  plainStorage: KeyValueStore,
): KeyValueStore {
  const getId = shareAttempt(() => readId(plainStorage, 'installation'));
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
