import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager';

const storage = new AsyncStorageProvider();

async function readAccounts(): Promise<Record<string, true>> {
  const stored = await storage.get(StorageKeys.AUTHENTICATED_ACCOUNTS);
  try {
    return JSON.parse(stored ?? '{}');
  } catch {
    // Unreadable, it is written anew: nobody is kept from signing in by it.
    return {};
  }
}

/** Whether this account has signed in on this device before. */
export const isKnownAccount = async (id: string | undefined) =>
  id !== undefined && Object.hasOwn(await readAccounts(), id);

export async function rememberAccount(id: string) {
  const accounts = await readAccounts();
  if (Object.hasOwn(accounts, id)) return;
  await storage.set(
    StorageKeys.AUTHENTICATED_ACCOUNTS,
    JSON.stringify({ ...accounts, [id]: true }),
  );
}
