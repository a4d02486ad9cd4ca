import { createStore, del, get, set, update } from 'idb-keyval';
import { startupConfig } from '@/config/device';
import { outliveFailures } from '@/platform/storage/outliveFailures';
import type { KeyValueStore } from '@/platform/storage/types';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const KEY = 'key';
const sealed = createStore(`velk ${startupConfig.realm} sealed`, 'values');
const algorithm = { name: 'AES-GCM', length: 256 };

let opening: Promise<CryptoKey> | undefined;

/** The key can be used by this browser only: scripts cannot read its bytes. */
async function openKey() {
  const kept = await get<CryptoKey>(KEY, sealed);
  if (kept) return kept;
  let key = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
  // Another tab may have been quicker.
  await update<CryptoKey>(KEY, first => (key = first ?? key), sealed);
  return key;
}

const key = () => {
  opening ??= openKey().catch(error => {
    opening = undefined;
    throw error;
  });
  return opening;
};

const entry = (name: string) => `value ${name}`;

const encrypted: KeyValueStore = {
  async get(name) {
    const value = await get<Sealed>(entry(name), sealed);
    if (!value) return null;
    const { iv, data } = value;
    return new TextDecoder().decode(
      await crypto.subtle.decrypt({ name: algorithm.name, iv }, await key(), data),
    );
  },
  async set(name, text) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: algorithm.name, iv },
      await key(),
      new TextEncoder().encode(text),
    );
    await set(entry(name), { iv, data } satisfies Sealed, sealed);
  },
  remove: name => del(entry(name), sealed),
};

function inMemory(): KeyValueStore {
  const values = new Map<string, string>();
  return {
    get: async name => values.get(name) ?? null,
    set: async (name, text) => void values.set(name, text),
    remove: async name => void values.delete(name),
  };
}

// A page without https, such as one on a local network address, has no encryption at hand.
export const secureStorage = outliveFailures(isSecureContext ? encrypted : inMemory());
