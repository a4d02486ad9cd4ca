import type { Action } from 'redux';
import { crashReporter } from '@/platform/crashReporter';
import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import { hasLabOverrides, labOverrides } from '@/store/lab/overrides';
import type { RootState } from '@/store/slices';
import { migrate, type storeMigrationConfig } from './migrate';
import { rehydrate } from './rehydration';
import type { StoredSlices } from './schemas';
import { persistedSlices, readSlice, removeSlice, writeSlice } from './sliceStorage';

interface PersistedStore {
  getState(): RootState;
  dispatch(action: Action): unknown;
  subscribe(listener: () => void): unknown;
}

/** Undefined until `persistStore` has run. */
export let persistor: { purge(): void } | undefined;

/** Settles once the saved slices are in the store. Unlike `isHydrated`, it survives a log-out. */
export let rehydration = Promise.resolve();

async function readSlices(): Promise<StoredSlices> {
  const [account, storedLab, services, refreshToken] = await Promise.all([
    readSlice('account'),
    readSlice('lab'),
    readSlice('services'),
    new AsyncStorageProvider().get(StorageKeys.REFRESH_TOKEN),
  ]);
  const lab = { ...storedLab, ...labOverrides };
  if (refreshToken !== '') return { account, lab, services };
  // A log-out empties the tokens first, and the app may have been killed before the purge.
  const data = { language: account.userPreferences?.data.language ?? '' };
  return { account: { userPreferences: { data } }, lab, services: { ...services, xeo: undefined } };
}

/** Restores the saved slices, then saves each whenever it changes. */
export function persistStore(
  store: PersistedStore,
  migrations: typeof storeMigrationConfig,
  onDone: () => void,
) {
  const saved = new Map<string, object>();
  const hasChanged = (slice: keyof RootState) => store.getState()[slice] !== saved.get(slice);
  let isSaveQueued = false;
  let isPurged = false;

  // Storage operations run one at a time, so that an older write never overwrites a newer one.
  let queue = Promise.resolve();
  const enqueue = (step: () => unknown) => {
    queue = queue.then(step).then(() => {}, crashReporter.captureException);
  };

  const restore = async () => {
    const slices = await readSlices();
    if (!isPurged) store.dispatch(rehydrate(slices));
  };

  const save = async () => {
    isSaveQueued = false;
    for (const slice of persistedSlices.filter(hasChanged)) {
      const state = store.getState()[slice];
      const previousState = saved.get(slice);
      saved.set(slice, state);
      if (slice === 'lab' && hasLabOverrides) continue;
      await writeSlice(slice, state, previousState);
    }
  };

  persistor = {
    purge() {
      isPurged = true;
      enqueue(async () => {
        await Promise.all(persistedSlices.map(removeSlice));
        saved.clear();
        await save();
      });
    },
  };

  enqueue(() => migrate(migrations));
  enqueue(restore);
  enqueue(onDone);
  rehydration = queue;
  // A queued save reads the latest state when it runs, so one is enough.
  store.subscribe(() => {
    if (isSaveQueued || !persistedSlices.some(hasChanged)) return;
    isSaveQueued = true;
    enqueue(save);
  });
}
