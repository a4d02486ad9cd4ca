import type { RealmDocument } from '@/config/realm';
import type { AsyncStorageProvider } from '@/services/dependencyManager/storage';
import type { Http } from '@/services/http/Http';
import { Realm } from './Realm';

/** Starts from the cached realm document, or else from the built-in one. */
export async function createRealmService(
  defaultDataRaw: RealmDocument,
  name: string,
  http: Http,
  storageProvider: AsyncStorageProvider,
) {
  const realm = new Realm({ name, http, storageProvider, defaultDataRaw });
  const isHydrated = await realm.hydrate().catch(() => false);
  if (!isHydrated) realm.refreshCache();
  return realm;
}
