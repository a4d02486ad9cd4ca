import { randomBytes } from '@/platform/randomBytes';
import { storage } from '@/platform/storage';

const KEY = 'deviceId';

/** A random id, stored across launches, for devices that provide none. */
export async function getFallbackId(): Promise<string> {
  const stored = await storage.get(KEY);
  if (stored) return stored;
  const id = Array.from(randomBytes(16), byte => byte.toString(16).padStart(2, '0')).join('');
  await storage.set(KEY, id);
  return id;
}
