import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { crashReporter } from '@/platform/crashReporter';
import { withDevTools } from './devTools';
import { launchReducer } from './launchSlices';
import { storeMigrationConfig } from './persist/migrate';
import { persistStore } from './persist/persistStore';
import { update } from './persist/slice';
import { createRootReducer, type SlicesReducer } from './rootReducer';
import type { RootState } from './slices';
import { thunkMiddleware } from './thunk';
import { type Watcher, watchers } from './watchers';

// Only launch code runs before `replaceSlices`, and it reads no other slices than these.
let rootReducer = createRootReducer(launchReducer as SlicesReducer);
/** The watchers of the lazy chunks loaded so far. A new store runs them too. */
const lazyWatchers = new Set<Watcher>();
let runWatcher: ((watcher: Watcher) => void) | undefined;

function buildStore(preloaded?: RootState) {
  const sagas = createSagaMiddleware({ onError: error => crashReporter.captureException(error) });
  const store = createStore(
    rootReducer,
    preloaded,
    withDevTools(applyMiddleware(thunkMiddleware, sagas)),
  );
  // Each watcher is a root task of its own, so that one that fails leaves the others running.
  runWatcher = sagas.run;
  for (const watcher of [...watchers, ...lazyWatchers]) runWatcher(watcher);
  persistStore(store, storeMigrationConfig, () => store.dispatch(update({ isHydrated: true })));
  return store;
}

export type AppStore = ReturnType<typeof buildStore>;
let store: AppStore | undefined;

/** Creates the store that `getStore` returns from now on. Tests call it for a fresh one. */
export function createAppStore(preloaded?: RootState) {
  store = buildStore(preloaded);
  return store;
}

export const getStore = () => store ?? createAppStore();

/** Extends the store from the launch slices to all slices, and keeps its state. */
export function replaceSlices(slicesReducer: SlicesReducer) {
  rootReducer = createRootReducer(slicesReducer);
  store?.replaceReducer(rootReducer);
}

/**
 * Starts watchers that load with a lazy chunk, which keeps them and their API clients out of the
 * first bundle. Call it at the top level of the area's entry module, so that the watchers listen
 * before any of its screens can dispatch:
 *
 *   // screens/golf/index.ts
 *   startWatchers(golfLeaderboardSagas, golfScorecardSagas);
 *
 * A watcher starts only once, so every area that needs it lists it, and so does the domain's test.
 * Actions dispatched earlier are not replayed: a watcher that must react before its area is opened
 * belongs in `store/lateSlices.ts`. Reducers always stay in `store/slices.ts`.
 */
export function startWatchers(...areaWatchers: Watcher[]) {
  for (const watcher of areaWatchers) {
    if (lazyWatchers.has(watcher)) continue;
    lazyWatchers.add(watcher);
    runWatcher?.(watcher);
  }
}
