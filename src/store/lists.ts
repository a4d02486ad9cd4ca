/** The first item of each key, in order. */
export function uniqueBy<Item>(items: Item[], keyOf: (item: Item) => unknown) {
  const keys = new Set();
  return items.filter(item => {
    const key = keyOf(item);
    return !keys.has(key) && keys.add(key);
  });
}

/** What a list holds after a further page: each entry once, in the order they came. */
export const union = <Entry>(stored: Entry[], fresh: Entry[]) => [
  ...new Set([...stored, ...fresh]),
];

export const hasSameElements = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every((element, index) => element === other[index]);
