import { secureStorage } from '../../platform/secureStorage';
import { storage } from '../../platform/storage';
import type { RootState } from '../slices';

/** The slices that outlive the process. */
export const persistedSlices = ['account', 'lab', 'services'] as const;
type PersistedSlice = (typeof persistedSlices)[number];
export type Copies = { [Slice in PersistedSlice]: Partial<RootState[Slice]> };

const entry = (slice: PersistedSlice) => `reduxPersist:${slice}`;

/** What cannot be read counts as not there. */
function parse(text: string | null) {
  try {
    return { ...JSON.parse(text ?? '{}') };
  } catch {
    return {};
  }
}

/**
 * Members that hold tokens lie in the device's secure store; the labels beside them would be too
 * long for it.
 */
export async function readCopy<Slice extends PersistedSlice>(slice: Slice): Promise<Copies[Slice]> {
  const [open, secret] = await Promise.all([
    storage.get(entry(slice)),
    secureStorage.get(entry(slice)),
  ]);
  return { ...parse(open), ...parse(secret) };
}

export async function writeCopy(slice: PersistedSlice, copy: object) {
  const { session, xeo, ...open }: Record<string, unknown> = { ...copy };
  if (session || xeo) await secureStorage.set(entry(slice), JSON.stringify({ session, xeo }));
  await storage.set(entry(slice), JSON.stringify(open));
}

export async function removeCopy(slice: PersistedSlice) {
  await Promise.all([storage.remove(entry(slice)), secureStorage.remove(entry(slice))]);
}
