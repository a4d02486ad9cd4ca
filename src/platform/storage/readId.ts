import { randomDigits } from '@/platform/randomDigits';
import type { KeyValueStore } from './types';

/** A random id of this installation. The first call stores it. */
export async function readId(storage: KeyValueStore, key: string): Promise<string> {
  const stored = await storage.get(key);
  if (stored) return stored;
  const id = randomDigits(32);
  await storage.set(key, id);
  return id;
}
