import type { KeyValueStore } from '@/platform/storage/types';

/** The largest entry that every key store accepts. */
const ENTRY_SIZE = 2000;

/** The slot in use and its number of parts. Any other head entry is corrupt. */
const HEAD_ENTRY = /^([ab]) (\d{1,4})$/;

/** A corrupt value counts as missing. */
function decode(encoded: string) {
  try {
    return decodeURIComponent(encoded);
  } catch {
    return null;
  }
}

/** Entry names may hold letters, digits, ".", "-" and "_" only. */
const entryName = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, char => `_${char.charCodeAt(0).toString(16)}_`);

/**
 * Splits a value over several key store entries. Parts go to the unused one of two slots and the
 * head entry switches to it last, so that an interrupted write leaves the old value intact.
 */
export function splitValues(entries: KeyValueStore): KeyValueStore {
  const part = (key: string, slot: string, index: number) => `${entryName(key)}.${slot}.${index}`;

  const readHead = async (key: string) => {
    const [, slot, count] = (await entries.get(entryName(key)))?.match(HEAD_ENTRY) ?? [];
    return slot ? { slot, count: Number(count) } : null;
  };

  // Parts are removed last to first, so that an interrupted clear can resume.
  const clear = async (key: string, slot: string) => {
    let count = 0;
    while ((await entries.get(part(key, slot, count))) !== null) count++;
    while (count > 0) await entries.remove(part(key, slot, --count));
  };

  // Calls are queued, because a read during a write would mix parts of two values.
  let queue: Promise<unknown> = Promise.resolve();
  const enqueue =
    <Args extends unknown[], Result>(operation: (...args: Args) => Promise<Result>) =>
    (...args: Args) => {
      const result = queue.then(() => operation(...args));
      queue = result.catch(() => {});
      return result;
    };

  return {
    get: enqueue(async key => {
      const head = await readHead(key);
      if (!head) return null;
      const parts = await Promise.all(
        Array.from({ length: head.count }, (_, index) => entries.get(part(key, head.slot, index))),
      );
      return parts.includes(null) ? null : decode(parts.join(''));
    }),

    set: enqueue(async (key, value) => {
      const old = await readHead(key);
      const slot = old?.slot === 'a' ? 'b' : 'a';
      await clear(key, slot);
      // Percent-encoding makes each character one byte, so a split never breaks a character.
      const parts = encodeURIComponent(value).match(new RegExp(`.{1,${ENTRY_SIZE}}`, 'g')) ?? [];
      for (const [index, text] of parts.entries()) await entries.set(part(key, slot, index), text);
      await entries.set(entryName(key), `${slot} ${parts.length}`);
      if (old) await clear(key, old.slot);
    }),

    remove: enqueue(async key => {
      await entries.remove(entryName(key));
      await clear(key, 'a');
      await clear(key, 'b');
    }),
  };
}
