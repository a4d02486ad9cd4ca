/*
 * Runs splitValues against an in-memory key store that rejects bad names and long entries and can
 * be cut off after a set number of calls. The tests cover round trips, corrupt entries,
 * overlapping calls and a write interrupted at each possible point.
 */
import { splitValues } from './splitValues';

/** A key store with the limits of the real ones, which fails once `callsLeft` runs out. */
function keyStore() {
  const entries = new Map<string, string>();
  const store = { entries, callsLeft: Number.POSITIVE_INFINITY };
  const run = async <T>(name: string, operation: () => T) => {
    if (!/^[\w.-]+$/.test(name)) throw new Error(`Invalid name: ${name}`);
    // The count is checked before it drops, so 0 fails the very first call, while infinity never
    // runs out.
    if (store.callsLeft-- <= 0) throw new Error('Interrupted');
    return operation();
  };
  return Object.assign(store, {
    get: (name: string) => run(name, () => entries.get(name) ?? null),
    set: (name: string, value: string) =>
      run(name, () => {
        if (Buffer.byteLength(value) > 2048) throw new Error('Too long');
        entries.set(name, value);
      }),
    remove: (name: string) => run(name, () => void entries.delete(name)),
  });
}

const KEY = 'reduxPersist:services';
/**
 * Encoded, each pair takes 18 characters, so the value has 9 + 900 × 18 = 16209 and fills nine
 * parts; `after` has 9008 and fills five.
 */
const before = `before ${'é😀'.repeat(900)}`;
const after = `after ${'x'.repeat(9000)}`;

test.each(['', 'short', before, after])('a value survives a round trip: %.12s', async value => {
  const storage = splitValues(keyStore());
  await storage.set(KEY, value);
  expect(await storage.get(KEY)).toBe(value);
});

// The first head has too many digits and the second no number, so neither matches the head
// pattern; the third is broken percent-encoding in the first part of slot a.
test.each([
  ['token', 'a 99999999999'],
  ['token', 'a x'],
  ['token.a.0', '%E0%'],
])('a value whose entry %s is corrupted to "%s" reads as missing', async (name, corrupted) => {
  const device = keyStore();
  const storage = splitValues(device);
  await storage.set('token', 'value');
  device.entries.set(name, corrupted);
  expect(await storage.get('token')).toBeNull();
});

test('concurrent calls read whole values, and the last write wins', async () => {
  const storage = splitValues(keyStore());
  await storage.set(KEY, 'first');
  const [read] = await Promise.all([
    storage.get(KEY),
    storage.set(KEY, before),
    storage.set(KEY, after),
  ]);
  expect([read, await storage.get(KEY)]).toEqual(['first', after]);
});

test('an interrupted write leaves either the old or the new value', async () => {
  const read = new Set<string | null>();
  // Each round allows one more call, until the whole write fits, clean-up of the old slot
  // included.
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
    // Removal must also clear the parts that the interrupted write left in either slot.
    expect([...device.entries]).toEqual([]);
  }
  expect(read).toEqual(new Set([before, after]));
});
