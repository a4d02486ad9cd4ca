import type { Options } from './types';

// Taken whole: half of one picture or component laid over another would be neither.
const WHOLE = new Set(['component', 'icon', 'selectedIcon']);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function layOver(
  below: Record<string, unknown>,
  above: Record<string, unknown>,
): Record<string, unknown> {
  const result = { ...below };
  for (const [name, value] of Object.entries(above)) {
    const under = result[name];
    if (value === undefined) continue;
    result[name] =
      isRecord(value) && isRecord(under) && !WHOLE.has(name) ? layOver(under, value) : value;
  }
  return result;
}

/** Lays options over each other, member by member; the last wins. */
export function mergeOptions(...layers: (Options | undefined)[]): Options {
  let merged: Record<string, unknown> = {};
  for (const layer of layers) if (layer) merged = layOver(merged, { ...layer });
  return merged;
}
