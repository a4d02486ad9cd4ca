/** Keeps the first item for each key, in order. */
export function uniqueBy<Item>(items: Item[], getKey: (item: Item) => unknown) {
  const keys = new Set();
  return items.filter(item => {
    const key = getKey(item);
    return !keys.has(key) && keys.add(key);
  });
}

/** Appends a page to a list, without duplicates. */
export const union = <Entry>(stored: Entry[], added: Entry[]) => [
  ...new Set([...stored, ...added]),
];

export const hasSameElements = (one: unknown[], other: unknown[]) =>
  one.length === other.length && one.every((element, index) => element === other[index]);
