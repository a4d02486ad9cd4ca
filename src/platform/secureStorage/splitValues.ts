import type { KeyValueStore } from '@/platform/storage/types';

/** What every key store takes in one entry. */
const ENTRY_SIZE = 2000;

/** Entry names may hold letters, digits, ".", "-" and "_" only. */
const entryName = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, letter => `_${letter.charCodeAt(0).toString(16)}_`);

/**
 * Spreads a value over entries of a key store. A value's parts are written to the free one of two
 * slots, and the head entry turns to them only when all stand: what is read is always whole, be it
 * the old value or the new one.
 */
export function splitValues(entries: KeyValueStore): KeyValueStore {
  const part = (key: string, slot: string, index: number) => `${entryName(key)}.${slot}.${index}`;

  const readHead = async (key: string) => {
    const [slot, count] = (await entries.get(entryName(key)))?.split(' ') ?? [];
    return slot ? { slot, count: Number(count) } : null;
  };

  // From the last part to the first, so that an interrupted clearing can be taken up again.
  const clear = async (key: string, slot: string) => {
    let count = 0;
    while ((await entries.get(part(key, slot, count))) !== null) count++;
    while (count > 0) await entries.remove(part(key, slot, --count));
  };

  // One after another: an access that meets a write half-way would find parts of two values.
  let last: Promise<unknown> = Promise.resolve();
  const inTurn =
    <Args extends unknown[], Answer>(access: (...args: Args) => Promise<Answer>) =>
    (...args: Args) => {
      const answer = last.then(() => access(...args));
      last = answer.catch(() => {});
      return answer;
    };

  return {
    get: inTurn(async key => {
      const head = await readHead(key);
      if (!head) return null;
      const parts = await Promise.all(
        Array.from({ length: head.count }, (_, index) => entries.get(part(key, head.slot, index))),
      );
      return parts.includes(null) ? null : decodeURIComponent(parts.join(''));
    }),

    set: inTurn(async (key, value) => {
      const old = await readHead(key);
      const slot = old?.slot === 'a' ? 'b' : 'a';
      await clear(key, slot);
      // Escaped, a letter is a byte, and a cut never falls into one.
      const parts = encodeURIComponent(value).match(new RegExp(`.{1,${ENTRY_SIZE}}`, 'g')) ?? [];
      for (const [index, text] of parts.entries()) await entries.set(part(key, slot, index), text);
      await entries.set(entryName(key), `${slot} ${parts.length}`);
      if (old) await clear(key, old.slot);
    }),

    remove: inTurn(async key => {
      await entries.remove(entryName(key));
      await clear(key, 'a');
      await clear(key, 'b');
    }),
  };
}
