/*
 * Checks the browser's secure storage from two sides: through its own calls, and by reading or
 * planting entries straight in its IndexedDB store. Reloading the module between steps drops what
 * it holds in memory, so later reads depend on the database.
 */
import { createStore, get, set } from 'idb-keyval';

const database = createStore('velk vlk.ostrel sealed', 'values');

function reloadPage() {
  jest.resetModules();
  return jest.requireActual<typeof import('.')>('.').secureStorage;
}

test('a value is stored encrypted and survives a reload', async () => {
  await reloadPage().set('token', 'secret é');
  const stored = await get('value token', database);
  expect(new TextDecoder().decode(stored.data)).not.toContain('secret');
  expect(await get('key', database)).toMatchObject({ extractable: false });
  expect(await reloadPage().get('token')).toBe('secret é');
});

test.each(['value token', 'key'])(
  'a corrupt "%s" entry loses the value, not the storage',
  async entry => {
    await reloadPage().set('token', 'old');
    await set(entry, 'corrupt', database);

    const storage = reloadPage();
    const onFailing = jest.fn();
    storage.onFailing(onFailing);
    expect(await storage.get('token')).toBeNull();
    await storage.set('token', 'new');
    expect(await reloadPage().get('token')).toBe('new');
    // Subscribing may report false at once, so only a call with true counts as a failure.
    expect(onFailing).not.toHaveBeenCalledWith(true);
  },
);
