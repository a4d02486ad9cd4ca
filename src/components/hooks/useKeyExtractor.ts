import { useMemo } from 'react';
import { getUniqueKeys } from '@/utils/getUniqueKeys';

/** A `keyExtractor` for a list that may hold an item twice, such as a season with a rerun. */
export const useKeyExtractor = <Item>(items: readonly Item[], getKey: (item: Item) => string) =>
  useMemo(() => {
    const keys = getUniqueKeys(items.map(getKey));
    return (item: Item, index: number) => keys[index] ?? getKey(item);
  }, [items, getKey]);
