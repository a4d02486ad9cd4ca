/*
 * Resets the backend and empties both storages before it creates the store, then sets up the
 * services and waits for their requests. `clearRequests` comes last, after the setup's own
 * requests have completed.
 */
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import type { RootState } from '@/store';
import { initialState } from '@/store/slices';
import { backend } from './backend';
import { createTestStore } from './createTestStore';
import { waitForRequests } from './requests';
import { setupServices } from './setupServices';

type SliceOverrides<State> = { [Slice in keyof State]?: Partial<State[Slice]> };

function withOverrides<State extends object>(state: State, overrides: SliceOverrides<State>) {
  const result = { ...state };
  // Merges one level deep: `{ a: { x: 1 } }` over `{ a: { x: 0, y: 2 } }` gives `{ a: { x: 1, y: 2
  // } }`, while an object nested inside a slice is replaced whole.
  for (const slice in overrides) result[slice] = { ...state[slice], ...overrides[slice] };
  return result;
}

/** Sets up the real store and services, without screens, on empty storage and a reset backend. */
export async function setupApp(overrides: SliceOverrides<RootState> = {}) {
  await backend.reset();
  storage.entries.clear();
  secureStorage.entries.clear();
  const store = createTestStore(withOverrides(initialState, overrides));
  await setupServices();
  await waitForRequests();
  await backend.clearRequests();
  return {
    dispatch: store.dispatch,
    // A getter, so that each read asks the store again and sees the effect of earlier dispatches.
    get state() {
      return store.getState();
    },
    waitForRequests,
    backend,
  };
}
