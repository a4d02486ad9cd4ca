import { wire } from '@/app/wiring';
import { secureStorage } from '@/platform/secureStorage/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { DependencyManager } from '@/services/dependencyManager';
import { createAppStore, type RootState } from '@/store';
import { initialState } from '@/store/slices';
import { backend } from './backend';
import { waitForRequests } from './requests';

type Parts<State> = { [Slice in keyof State]?: Partial<State[Slice]> };

function withParts<State extends object>(state: State, parts: Parts<State>) {
  const result = { ...state };
  for (const slice in parts) result[slice] = { ...state[slice], ...parts[slice] };
  return result;
}

/** The app without its screens: the real store and services on a fresh device and backend. */
export async function setupApp(parts: Parts<RootState> = {}) {
  await backend.reset();
  storage.entries.clear();
  secureStorage.entries.clear();
  const store = createAppStore(withParts(initialState, parts));
  wire();
  await DependencyManager.setup();
  await waitForRequests();
  await backend.clearRequests();
  return {
    dispatch: store.dispatch,
    get state() {
      return store.getState();
    },
    waitForRequests,
    backend,
  };
}
