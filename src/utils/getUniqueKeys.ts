/**
 * Returns a list key for each id, numbering the repeats. A recycling list renders items with equal
 * keys in one cell and leaves a gap for the others.
 */
export function getUniqueKeys(ids: readonly (string | number)[]) {
  const repeats = new Map<string, number>();
  return ids.map(String).map(id => {
    const count = repeats.get(id) ?? 0;
    repeats.set(id, count + 1);
    return `${id}.${count}`;
  });
}
