import { createStore, del, get, set } from 'idb-keyval';
import { startupConfig } from '@/config/device';
import { outliveFailures } from './outliveFailures';

// IndexedDB, because whole translation maps exceed what localStorage takes. Each realm is an app of
// its own, so it finds nothing that another one has stored.
const texts = createStore(`velk ${startupConfig.realm}`, 'texts');

export const storage = outliveFailures({
  get: async key => (await get<string>(key, texts)) ?? null,
  set: (key, value) => set(key, value, texts),
  remove: key => del(key, texts),
});
