import type { ContentItem } from '@/api/contentModel';
import type { ContentState } from './content/types';
import { hasSameElements } from './lists';

type Contents = ContentState['contents'];

const cache = new WeakMap<string[], { contents: Contents; items: ContentItem[] }>();

/** Returns the same array until one of its items changes, so that lists do not re-render. */
export function getItemsByKeys(keys: string[], contents: Contents): ContentItem[] {
  const last = cache.get(keys);
  if (last?.contents === contents) return last.items;
  const found = keys.flatMap(key => contents[key] ?? []);
  const items = last && hasSameElements(last.items, found) ? last.items : found;
  cache.set(keys, { contents, items });
  return items;
}
