/*
 * Compares the storage with direct reads and writes of the IndexedDB store behind it.
 */
import { createStore, get, set } from 'idb-keyval';
import { storage } from '.';

const database = createStore('velk vlk.ostrel', 'texts');

test("strings go to the realm's database, and any other stored value reads as missing", async () => {
  await storage.set('env', 'qa');
  expect([await storage.get('env'), await get('env', database)]).toEqual(['qa', 'qa']);

  // Written around the storage, whose own `set` takes strings only.
  await set('env', { name: 'qa' }, database);
  expect(await storage.get('env')).toBeNull();
});
