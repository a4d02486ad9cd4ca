/*
 * Routes each key to the secure or the ordinary store by one list, and sends a signal on a write
 * or removal of a listed key. The factory first moves tokens out of the ordinary store, then
 * records realm, API key and environment, so a caller that awaits it gets a provider that finds
 * the tokens where it looks.
 */
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { createSignal } from '@/utils/signal';

export const StorageKeys = {
  API_KEY: 'apiKey',
  AUTHENTICATED_ACCOUNTS: 'authenticatedAccounts',
  AUTH_TOKEN: 'authToken',
  ENV: 'env',
  FIREBASE_TOKEN: 'firebaseToken',
  FIREBASE_TOKEN_REQUEST_STATUS: 'firebaseTokenRequestStatus',
  HAS_ASKED_PROVIDER_CONSENT: 'hasAskedProviderConsent',
  NEW_AUTHFLOW: 'enableNewAuthflow',
  REALM: 'realm',
  REFRESH_TOKEN: 'refresh',
  SEEN_PARTITION_SELECT: 'seenPartitionSelect',
} as const;

/**
 * This one list decides the store, the signal and the move at start-up, so a key added here has
 * its old value moved too.
 */
const secureKeys: string[] = [StorageKeys.AUTH_TOKEN, StorageKeys.REFRESH_TOKEN];
const getStorage = (key: string) => (secureKeys.includes(key) ? secureStorage : storage);

const tokenWrites = createSignal<void>();
/** Fires whenever a token is set or removed, so that callers can invalidate their caches. */
export const onTokensWritten = tokenWrites.listen;

/** Key-value storage that keeps tokens in the secure store. */
export class AsyncStorageProvider {
  get(key: string) {
    return getStorage(key).get(key);
  }

  set(key: string, value: string) {
    const saved = getStorage(key).set(key, value);
    if (secureKeys.includes(key)) tokenWrites.send();
    return saved;
  }

  remove(key: string) {
    const removed = getStorage(key).remove(key);
    if (secureKeys.includes(key)) tokenWrites.send();
    return removed;
  }
}

/** Earlier versions of the app kept the tokens in unencrypted storage. */
async function moveTokensToSecureStorage() {
  for (const key of secureKeys) {
    const token = await storage.get(key);
    if (token === null) continue;
    // A token already in the secure store wins over the old copy. The old copy goes only after the
    // secure write has finished, so an interruption loses nothing and the next start completes the
    // move.
    if ((await secureStorage.get(key)) === null) await secureStorage.set(key, token);
    await storage.remove(key);
  }
}

export async function createStorageProviderService(
  realm: string,
  apiKey: string,
  environment: string,
) {
  const provider = new AsyncStorageProvider();
  await moveTokensToSecureStorage();
  await provider.set(StorageKeys.REALM, realm);
  await provider.set(StorageKeys.API_KEY, apiKey);
  await provider.set(StorageKeys.ENV, environment);
  return provider;
}
