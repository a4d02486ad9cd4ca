import type { Action } from 'redux';
import { crashReporter } from '@/platform/crashReporter';
import { hasLabOverrides, labOverrides } from '@/store/lab/overrides';
import type { RootState } from '@/store/slices';
import { persistedSlices, readCopy, removeCopy, writeCopy } from './copies';
import { migrate, type storeMigrationConfig } from './migrate';
import { rehydrate } from './rehydration';

interface PersistedStore {
  getState(): RootState;
  dispatch(action: Action): unknown;
  subscribe(listener: () => void): unknown;
}

/** The running persistence; absent until it has been started. */
export let persistor: { purge(): void } | undefined;

/** Restores the saved slices, then saves each whenever it changes. */
export function persistStore(
  store: PersistedStore,
  migrations: typeof storeMigrationConfig,
  onDone: () => void,
) {
  const saved = new Map<string, object>();
  const hasChanged = (slice: keyof RootState) => store.getState()[slice] !== saved.get(slice);
  let isSaveWaiting = false;
  let isPurged = false;

  // One thing after another, so that an older copy never lands on a newer one.
  let line = Promise.resolve();
  const inLine = (step: () => unknown) => {
    line = line.then(step).then(() => {}, crashReporter.captureException);
  };

  const restore = async () => {
    const [account, lab, services] = await Promise.all([
      readCopy('account'),
      readCopy('lab'),
      readCopy('services'),
    ]);
    if (!isPurged)
      store.dispatch(rehydrate({ account, lab: { ...lab, ...labOverrides }, services }));
  };

  const save = async () => {
    isSaveWaiting = false;
    for (const slice of persistedSlices.filter(hasChanged)) {
      const state = store.getState()[slice];
      const last = saved.get(slice);
      saved.set(slice, state);
      if (slice === 'lab' && hasLabOverrides) continue;
      await writeCopy(slice, state, last);
    }
  };

  persistor = {
    purge() {
      isPurged = true;
      inLine(async () => {
        await Promise.all(persistedSlices.map(removeCopy));
        saved.clear();
        await save();
      });
    },
  };

  inLine(() => migrate(migrations));
  inLine(restore);
  inLine(onDone);
  // A save that waits in line takes every change up to its turn.
  store.subscribe(() => {
    if (isSaveWaiting || !persistedSlices.some(hasChanged)) return;
    isSaveWaiting = true;
    inLine(save);
  });
}
