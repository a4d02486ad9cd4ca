import { storage } from '@/platform/storage';
import { readCopy, removeCopy, writeCopy } from './copies';

const MARKER = '__redux-persist-migrations__';

/** The version of the saved layout, and whether a change of it keeps the classic session. */
export const storeMigrationConfig = { reduxVersion: 3, mantainSession: true };

/** What another version has saved under `services` is dropped, but for the session. */
export async function migrate(migrations: typeof storeMigrationConfig) {
  const stored = await storage.get(MARKER);
  if (stored !== null && JSON.parse(stored).reduxVersion !== migrations.reduxVersion) {
    const { session = {} } = await readCopy('services');
    if (migrations.mantainSession) await writeCopy('services', { session });
    else await removeCopy('services');
  }
  await storage.set(MARKER, JSON.stringify(migrations));
}
