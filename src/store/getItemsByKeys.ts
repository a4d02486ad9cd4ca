import type { ContentItem } from '@/api/contentModel';
import type { ContentState } from './content/types';
import { hasSameElements } from './lists';

type Contents = ContentState['contents'];

const lists = new WeakMap<string[], { contents: Contents; items: ContentItem[] }>();

/** The stored items of a list of keys, in its order: the same list until one of them changes. */
export function getItemsByKeys(keys: string[], contents: Contents): ContentItem[] {
  const last = lists.get(keys);
  if (last?.contents === contents) return last.items;
  const found = keys.flatMap(key => contents[key] ?? []);
  const items = last && hasSameElements(last.items, found) ? last.items : found;
  lists.set(keys, { contents, items });
  return items;
}
