import { createStore, del, get, set } from 'idb-keyval';
import { startupConfig } from '@/config/device';
import * as s from '@/utils/schema';
import { withMemoryFallback } from './withMemoryFallback';

// Translations exceed the localStorage quota, hence IndexedDB. Each realm is a separate app and has
// its own database.
const database = createStore(`velk ${startupConfig.realm}`, 'texts');

export const storage = withMemoryFallback({
  get: async key => s.tryParse(s.string, await get(key, database)) ?? null,
  set: (key, value) => set(key, value, database),
  remove: key => del(key, database),
});
