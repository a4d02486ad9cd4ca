/** The first item of each key, in order. */
export function uniqueBy<Item>(items: Item[], keyOf: (item: Item) => unknown) {
  const keys = new Set();
  return items.filter(item => {
    const key = keyOf(item);
    return !keys.has(key) && keys.add(key);
  });
}
