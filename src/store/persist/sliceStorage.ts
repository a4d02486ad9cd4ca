import { shallowEqual } from 'react-redux';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import * as s from '@/utils/schema';
import { type StoredSlices, storedSliceSchemas } from './schemas';

export const persistedSlices = ['account', 'lab', 'services'] as const;
type PersistedSlice = (typeof persistedSlices)[number];

const getStorageKey = (slice: PersistedSlice) => `reduxPersist:${slice}`;

/** Returns the valid fields of the stored slice. Unreadable JSON counts as an empty slice. */
export async function readSlice<Slice extends PersistedSlice>(
  slice: Slice,
): Promise<StoredSlices[Slice]> {
  const key = getStorageKey(slice);
  const stored = await Promise.all([storage.get(key), secureStorage.get(key)]);
  const [plain, secure] = stored.map(json => s.tryParseJson(s.anyObject, json));
  return s.parse(storedSliceSchemas[slice], { ...plain, ...secure }, key);
}

/** Only the members with tokens go to the secure store, because the labels are too large for it. */
function splitByStorage(state: object) {
  const { session, xeo, ...plain }: Record<string, unknown> = { ...state };
  return { plain, secure: { session, xeo } };
}

/** Skips a part that is unchanged, because the labels are large and the secure store is slow. */
export async function writeSlice(slice: PersistedSlice, state: object, previousState?: object) {
  const key = getStorageKey(slice);
  const { plain, secure } = splitByStorage(state);
  const previous = previousState && splitByStorage(previousState);
  const hasTokens = Boolean(secure.session || secure.xeo);
  if (hasTokens && !shallowEqual(secure, previous?.secure)) {
    await secureStorage.set(key, JSON.stringify(secure));
  }
  if (!shallowEqual(plain, previous?.plain)) await storage.set(key, JSON.stringify(plain));
}

export async function removeSlice(slice: PersistedSlice) {
  const key = getStorageKey(slice);
  await Promise.all([storage.remove(key), secureStorage.remove(key)]);
}
