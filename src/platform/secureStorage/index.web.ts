import { createStore, del, get, set, update } from 'idb-keyval';
import { startupConfig } from '@/config/device';
import type { KeyValueStore } from '@/platform/storage/types';
import { withMemoryFallback } from '@/platform/storage/withMemoryFallback';
import { shareAttempt } from '@/utils/shareAttempt';
import type { SecureStoragePort } from './types';

interface EncryptedValue {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEY = 'key';
const database = createStore(`velk ${startupConfig.realm} sealed`, 'values');
const algorithm = { name: 'AES-GCM', length: 256 };

/** The key is not extractable, so scripts can use it but not read it. */
const getKey = shareAttempt(async () => {
  const stored = await get<unknown>(KEY, database);
  if (stored instanceof CryptoKey) return stored;
  let key = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
  // Another tab may have stored a key in the meantime.
  await update<unknown>(KEY, first => (key = first instanceof CryptoKey ? first : key), database);
  return key;
});

const getEntryName = (name: string) => `value ${name}`;

const encrypted: KeyValueStore = {
  async get(name) {
    const value = await get<EncryptedValue>(getEntryName(name), database);
    if (!value) return null;
    const key = await getKey();
    try {
      const { iv, data } = value;
      return new TextDecoder().decode(
        await crypto.subtle.decrypt({ name: algorithm.name, iv }, key, data),
      );
    } catch {
      // A corrupt value counts as missing; the storage itself still works.
      return null;
    }
  },
  async set(name, text) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: algorithm.name, iv },
      await getKey(),
      new TextEncoder().encode(text),
    );
    await set(getEntryName(name), { iv, data } satisfies EncryptedValue, database);
  },
  remove: name => del(getEntryName(name), database),
};

function inMemory(): KeyValueStore {
  const values = new Map<string, string>();
  return {
    get: async name => values.get(name) ?? null,
    set: async (name, text) => void values.set(name, text),
    remove: async name => void values.delete(name),
  };
}

// Web Crypto is unavailable without HTTPS, for example on a LAN host.
export const secureStorage: SecureStoragePort = withMemoryFallback(
  isSecureContext ? encrypted : inMemory(),
);
