import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { createSignal } from '@/utils/signal';

/** What the app keeps on the device between starts; all values are texts. */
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

const secrets: string[] = [StorageKeys.AUTH_TOKEN, StorageKeys.REFRESH_TOKEN];
const keeperOf = (key: string) => (secrets.includes(key) ? secureStorage : storage);

const tokenWrites = createSignal<void>();
/** Hears when what `get` answers for the tokens may be another than before. */
export const onTokensWritten = tokenWrites.listen;

/** The device's storage; what could sign somebody in lies in its secure part. */
export class AsyncStorageProvider {
  get(key: string) {
    return keeperOf(key).get(key);
  }

  set(key: string, value: string) {
    const saved = keeperOf(key).set(key, value);
    if (secrets.includes(key)) tokenWrites.send();
    return saved;
  }

  remove(key: string) {
    const removed = keeperOf(key).remove(key);
    if (secrets.includes(key)) tokenWrites.send();
    return removed;
  }
}

/** Earlier versions of the app left them in the open. */
async function secureOldTokens() {
  for (const key of secrets) {
    const token = await storage.get(key);
    if (token === null) continue;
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
  await secureOldTokens();
  await provider.set(StorageKeys.REALM, realm);
  await provider.set(StorageKeys.API_KEY, apiKey);
  await provider.set(StorageKeys.ENV, environment);
  return provider;
}
