import { splitValues } from './splitValues';

/** A key store that takes what real ones take, and loses power after some calls. */
function keyStore() {
  const entries = new Map<string, string>();
  const store = { entries, callsLeft: Number.POSITIVE_INFINITY };
  const reach = async <T>(name: string, answer: () => T) => {
    if (!/^[\w.-]+$/.test(name)) throw new Error(`Refused name: ${name}`);
    if (store.callsLeft-- <= 0) throw new Error('The power is gone');
    return answer();
  };
  return Object.assign(store, {
    get: (name: string) => reach(name, () => entries.get(name) ?? null),
    set: (name: string, value: string) =>
      reach(name, () => {
        if (Buffer.byteLength(value) > 2048) throw new Error('Too long');
        entries.set(name, value);
      }),
    remove: (name: string) => reach(name, () => void entries.delete(name)),
  });
}

const KEY = 'reduxPersist:services';
const before = `before ${'é😀'.repeat(900)}`;
const after = `after ${'x'.repeat(9000)}`;

test.each(['', 'short', before, after])('a value comes back as it was: %.12s', async value => {
  const storage = splitValues(keyStore());
  await storage.set(KEY, value);
  expect(await storage.get(KEY)).toBe(value);
});

test('accesses that overlap meet whole values, and the last write stays', async () => {
  const storage = splitValues(keyStore());
  await storage.set(KEY, 'first');
  const [read] = await Promise.all([
    storage.get(KEY),
    storage.set(KEY, before),
    storage.set(KEY, after),
  ]);
  expect([read, await storage.get(KEY)]).toEqual(['first', after]);
});

test('wherever a write is cut off, the old value or the new one is read whole', async () => {
  const read = new Set<string | null>();
  for (let calls = 0, finished = false; !finished; calls++) {
    const device = keyStore();
    const storage = splitValues(device);
    await storage.set(KEY, before);

    device.callsLeft = calls;
    finished = await storage.set(KEY, after).then(
      () => true,
      () => false,
    );
    device.callsLeft = Number.POSITIVE_INFINITY;
    read.add(await storage.get(KEY));

    await storage.remove(KEY);
    expect([...device.entries]).toEqual([]);
  }
  expect(read).toEqual(new Set([before, after]));
});
