import { isObject } from './isObject';

type PlainObject = Record<string, unknown>;

/** `JSON.parse` can return these as own keys, and writing to them would change a prototype. */
const UNSAFE_KEYS = new Set(['__proto__', 'constructor', 'prototype']);

const safeEntries = (object: PlainObject) =>
  Object.entries(object).filter(([key]) => !UNSAFE_KEYS.has(key));

/**
 * Merges JSON from outside into a stored value, changing neither. An absent field keeps the stored
 * value, null or a plain value replaces it, and objects merge by key. Arrays merge by position, so
 * a shorter array leaves the stored tail. Whatever the update does not change keeps its reference.
 */
export function mergeDeep<T>(stored: T | undefined, update: T): T;
export function mergeDeep(stored: unknown, update: unknown) {
  return keepUnchanged(stored, merge(stored, update));
}

function merge(stored: unknown, update: unknown): unknown {
  if (Array.isArray(update)) {
    const items: unknown[] = Array.isArray(stored) ? stored : [];
    return [
      ...update.map((item, index) => merge(items[index], item)),
      ...items.slice(update.length),
    ];
  }
  if (!isObject(update)) return update === undefined ? stored : update;
  const fields = isObject(stored) ? stored : {};
  const merged = safeEntries(update)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => [key, merge(getOwn(fields, key), value)]);
  return { ...fields, ...Object.fromEntries(merged) };
}

/**
 * Structural sharing: returns a value equal to `next` in which every part that equals its
 * counterpart in `previous` is that counterpart, so that memoised components skip it.
 */
export function keepUnchanged<T>(previous: T | undefined, next: T): T;
export function keepUnchanged(previous: unknown, next: unknown): unknown {
  if (previous === next) return previous;
  if (Array.isArray(previous) && Array.isArray(next)) {
    const items = next.map((item, index) => keepUnchanged(previous[index], item));
    const isSame =
      items.length === previous.length && items.every((item, index) => item === previous[index]);
    return isSame ? previous : items;
  }
  if (!isObject(previous) || !isObject(next)) return next;
  const entries = Object.entries(next).map(
    ([key, value]) => [key, keepUnchanged(getOwn(previous, key), value)] as const,
  );
  const isSame =
    entries.length === Object.keys(previous).length &&
    entries.every(([key, value]) => Object.hasOwn(previous, key) && previous[key] === value);
  return isSame ? previous : Object.fromEntries(entries);
}

/** Looks up a key from outside, which could otherwise name an inherited member such as "toString". */
export const getOwn = <T>(record: Record<string, T>, key: string | number) =>
  Object.hasOwn(record, key) ? record[key] : undefined;
