import { isDeepStrictEqual } from 'node:util';

/** The fields that differ from those of an earlier record; undefined if none does. */
export function getChanges<Fields extends object>(before: Partial<Fields>, now: Fields) {
  const changed = Object.entries(now).filter(
    ([name, value]) => !isDeepStrictEqual(value, Reflect.get(before, name)),
  );
  return changed.length > 0 ? (Object.fromEntries(changed) as Partial<Fields>) : undefined;
}
