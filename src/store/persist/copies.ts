import { shallowEqual } from 'react-redux';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import type { RootState } from '@/store/slices';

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

function halves(copy: object) {
  const { session, xeo, ...open }: Record<string, unknown> = { ...copy };
  return { open, secret: { session, xeo } };
}

/** Leaves alone the half that is as it was last time: the labels are long, the secure store slow. */
export async function writeCopy(slice: PersistedSlice, copy: object, last?: object) {
  const { open, secret } = halves(copy);
  const before = last && halves(last);
  const holdsSecrets = Boolean(secret.session || secret.xeo);
  if (holdsSecrets && !shallowEqual(secret, before?.secret)) {
    await secureStorage.set(entry(slice), JSON.stringify(secret));
  }
  if (!shallowEqual(open, before?.open)) await storage.set(entry(slice), JSON.stringify(open));
}

export async function removeCopy(slice: PersistedSlice) {
  await Promise.all([storage.remove(entry(slice)), secureStorage.remove(entry(slice))]);
}
