import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openHarness } from '../navigation/harness';

test('texts and secrets are there after a restart, and secrets are not stored in the clear', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(async () => {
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
    const answer = <T>(request: IDBRequest<T>) =>
      new Promise<T>(resolve => {
        request.onsuccess = () => resolve(request.result);
      });
    const texts: string[] = [];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await answer(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const values = await answer(database.transaction(store).objectStore(store).getAll());
        for (const value of values) {
          texts.push(value?.data ? new TextDecoder().decode(value.data) : String(value));
        }
      }
    }
    return texts;
  });
  assert.equal(stored.length, 3);
  assert.ok(!stored.some(text => text.includes('secret')));
});

test('a browser that refuses to store anything keeps it until the page is left', async journey => {
  const app = await openHarness(journey);
  await app.addInitScript(() => {
    IDBFactory.prototype.open = () => {
      throw new DOMException('Not here', 'SecurityError');
    };
  });
  await app.reload();
  const seen = await app.evaluate(async () => {
    const told: boolean[] = [];
    harness.storage.onFailing(failing => told.push(failing));
    await harness.storage.set('env', 'qa');
    await harness.secureStorage.set('authToken', 'secret token');
    return [
      await harness.storage.get('env'),
      await harness.secureStorage.get('authToken'),
      await harness.storage.get('realm'),
      told,
    ];
  });
  assert.deepEqual(seen, ['qa', 'secret token', null, [false, true]]);
});
