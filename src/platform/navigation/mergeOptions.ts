/*
 * Folds layers of options from left to right into a new object and leaves the layers themselves
 * unchanged, so that callers can keep comparing them by reference.
 */
import type { Options } from './types';

// Images and components are replaced, because a partial merge of two would be invalid.
const REPLACED_KEYS = new Set(['component', 'icon', 'selectedIcon']);

/**
 * Arrays fail this test, so a later `rightButtons` replaces the whole earlier list instead of
 * merging into it by index.
 */
const isPlainObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function deepMerge(
  base: Record<string, unknown>,
  overrides: Record<string, unknown>,
): Record<string, unknown> {
  const result = { ...base };
  for (const [name, value] of Object.entries(overrides)) {
    const current = result[name];
    // An explicit undefined keeps the lower layer's value, whereas false or null overrides it.
    if (value === undefined) continue;
    result[name] =
      isPlainObject(value) && isPlainObject(current) && !REPLACED_KEYS.has(name)
        ? deepMerge(current, value)
        : value;
  }
  return result;
}

/** Deep-merges options; later values win. */
export function mergeOptions(...layers: (Options | undefined)[]): Options {
  let merged: Record<string, unknown> = {};
  for (const layer of layers) if (layer) merged = deepMerge(merged, { ...layer });
  return merged;
}
