import type { RealmDocument } from '@/config/realm';
import type { AsyncStorageProvider } from '@/services/dependencyManager/storage';
import type { Http } from '@/services/http/Http';
import { Realm } from './Realm';

/** The realm with what this device knew last, else with what was built in. */
export async function createRealmService(
  defaultDataRaw: RealmDocument,
  name: string,
  http: Http,
  storageProvider: AsyncStorageProvider,
) {
  const realm = new Realm({ name, http, storageProvider, defaultDataRaw });
  const isKnown = await realm.hydrate().catch(() => false);
  if (!isKnown) realm.refreshCache();
  return realm;
}
