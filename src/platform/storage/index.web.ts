import { del, get, set } from 'idb-keyval';
import { outliveFailures } from './outliveFailures';

// IndexedDB, because whole translation maps exceed what localStorage takes.
export const storage = outliveFailures({
  get: async key => (await get<string>(key)) ?? null,
  set: (key, value) => set(key, value),
  remove: key => del(key),
});
