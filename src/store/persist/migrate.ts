import { storage } from '@/platform/storage';
import * as s from '@/utils/schema';
import { readSlice, removeSlice, writeSlice } from './sliceStorage';

const MARKER_KEY = '__redux-persist-migrations__';

/** The version of the persisted layout, and whether a migration keeps the legacy session. */
export const storeMigrationConfig = { reduxVersion: 3, mantainSession: true };

/** Drops the `services` slice that another version stored, except for its session. */
export async function migrate(migrations: typeof storeMigrationConfig) {
  const stored = await storage.get(MARKER_KEY);
  const marker = stored === null ? migrations : s.tryParseJson(s.anyObject, stored);
  // Skipping the migration is safe, because every restored field is validated.
  if (!marker) return;
  if (marker.reduxVersion !== migrations.reduxVersion) {
    const { session = {} } = await readSlice('services');
    if (migrations.mantainSession) await writeSlice('services', { session });
    else await removeSlice('services');
  }
  await storage.set(MARKER_KEY, JSON.stringify(migrations));
}
