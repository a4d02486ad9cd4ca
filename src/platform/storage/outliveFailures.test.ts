/*
 * Checks that values stay readable when the storage throws or never answers. The first test works
 * through scriptedStorage, whose `entries` show what was really persisted; the second gives
 * outliveFailures a device whose promises never settle.
 */
import { outliveFailures } from './outliveFailures';
import { scriptedStorage } from './scripted';

test('a storage that fails goes on in memory, says so once, and saves all when it works again', async () => {
  const storage = scriptedStorage();
  const told: boolean[] = [];
  storage.onFailing(failing => told.push(failing));
  await storage.set('realm', 'old');
  await storage.set('env', 'qa');

  storage.break();
  await storage.set('realm', 'new');
  await storage.remove('env');
  expect([await storage.get('realm'), await storage.get('env')]).toEqual(['new', null]);
  // The broken storage still holds the old entries, so the reads above were answered from memory.
  expect(storage.entries).toEqual(new Map(Object.entries({ realm: 'old', env: 'qa' })));

  storage.break(false);
  await storage.set('apiKey', 'key');
  expect(storage.entries).toEqual(new Map(Object.entries({ realm: 'new', apiKey: 'key' })));
  expect(told).toEqual([false, true, false]);
});

test('a storage that never answers does not hold up the app', async () => {
  jest.useFakeTimers();
  const silence = () => new Promise<never>(() => {});
  const storage = outliveFailures({ get: silence, set: silence, remove: silence });
  const answers = Promise.all([storage.get('realm'), storage.set('env', 'qa')]);
  // This equals PATIENCE, after which both the read and the write give up.
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await answers).toEqual([null, undefined]);
  expect(await storage.get('env')).toBe('qa');
});
