import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import * as s from '@/utils/schema';

const storage = new AsyncStorageProvider();

/** A corrupt copy counts as empty, so that it never blocks a sign-in. */
async function readAccounts() {
  const stored = await storage.get(StorageKeys.AUTHENTICATED_ACCOUNTS);
  return s.tryParseJson(s.anyObject, stored) ?? {};
}

/** Whether this account has signed in on this device before. */
export const isKnownAccount = async (id: string | undefined) =>
  id !== undefined && Object.hasOwn(await readAccounts(), id);

/** Linking is offered only for a social account that is new to this device. */
export const canLinkAccount = async (id: string | undefined) =>
  SupportedFeatures.config.enableAccountLinking && !(await isKnownAccount(id));

export async function rememberAccount(id: string) {
  const accounts = await readAccounts();
  if (Object.hasOwn(accounts, id)) return;
  await storage.set(
    StorageKeys.AUTHENTICATED_ACCOUNTS,
    JSON.stringify({ ...accounts, [id]: true }),
  );
}
