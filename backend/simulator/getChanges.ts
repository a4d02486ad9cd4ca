import { isDeepStrictEqual } from 'node:util';

/** The entries that an earlier list lacks. */
export const getAdded = <Entry>(before: Entry[] = [], now: Entry[]) =>
  now.filter(entry => !before.some(other => isDeepStrictEqual(entry, other)));

/** The fields that differ from an earlier record, lists with only their new entries; undefined if none does. */
export function getChanges<Fields extends object>(before: Fields | undefined, now: Fields) {
  const changed = Object.entries(now).flatMap(([name, value]) => {
    const old: unknown = Reflect.get(before ?? {}, name);
    if (isDeepStrictEqual(value, old)) return [];
    return [[name, Array.isArray(old) && Array.isArray(value) ? getAdded(old, value) : value]];
  });
  return changed.length > 0 ? (Object.fromEntries(changed) as Partial<Fields>) : undefined;
}
