import { randomBytes } from '@/platform/randomBytes';
import { storage } from '@/platform/storage';

const KEY = 'deviceId';

/** An id of our own for a device that has none to give, the same at every start. */
export async function generatedId(): Promise<string> {
  const kept = await storage.get(KEY);
  if (kept) return kept;
  const id = Array.from(randomBytes(16), byte => byte.toString(16).padStart(2, '0')).join('');
  await storage.set(KEY, id);
  return id;
}
