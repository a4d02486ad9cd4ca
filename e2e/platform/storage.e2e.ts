/*
 * Checks both of the app's stores against the real IndexedDB of the browser. The first test
 * writes, reloads and reads back through the harness, then reads the raw database records to see
 * what was stored. The second makes IndexedDB throw, and expects the same calls to work
 * regardless.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openHarness } from '../navigation/harness';

test('stored values survive a restart, and secrets are encrypted', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(async () => {
    // Six million characters are more than `localStorage` usually holds, and "é" takes two bytes
    // in UTF-8, which makes 12 MB.
    await harness.storage.set('labels', 'é'.repeat(6_000_000));
    await harness.secureStorage.set('authToken', 'secret token');
  });
  await app.reload();
  const kept = await app.evaluate(async () => ({
    labels: (await harness.storage.get('labels'))?.length,
    token: await harness.secureStorage.get('authToken'),
  }));
  assert.deepEqual(kept, { labels: 6_000_000, token: 'secret token' });

  const stored = await app.evaluate(async () => {
    const toPromise = <T>(request: IDBRequest<T>) =>
      new Promise<T>(resolve => {
        request.onsuccess = () => resolve(request.result);
      });
    const strings: string[] = [];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await toPromise(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const values = await toPromise(database.transaction(store).objectStore(store).getAll());
        for (const value of values) {
          // Binary data is decoded as text, so that a readable secret within it would be found
          // too.
          strings.push(value?.data ? new TextDecoder().decode(value.data) : String(value));
        }
      }
    }
    return strings;
  });
  // An empty list would pass the next check without proving anything, so the number of records is
  // fixed first.
  assert.equal(stored.length, 3);
  assert.ok(!stored.some(text => text.includes('secret')));
});

test('storage falls back to memory when the browser refuses it', async journey => {
  const app = await openHarness(journey);
  await app.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      throw new DOMException('Not here', 'SecurityError');
    };
  });
  // An init script only runs when a page loads, so the refusal starts with this reload.
  await app.reload();
  const seen = await app.evaluate(async () => {
    await harness.storage.set('env', 'qa');
    await harness.secureStorage.set('authToken', 'secret token');
    return [
      await harness.storage.get('env'),
      await harness.secureStorage.get('authToken'),
      await harness.storage.get('realm'),
    ];
  });
  assert.deepEqual(seen, ['qa', 'secret token', null]);
  // A call with `false` leaves the promise pending; only a report of failure ends the wait.
  await app.waitForFunction(
    () =>
      new Promise<boolean>(resolve =>
        harness.storage.onFailing(isFailing => isFailing && resolve(true)),
      ),
  );
});
