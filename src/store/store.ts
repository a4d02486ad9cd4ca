import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { spawn } from 'redux-saga/effects';
import { crashReporter } from '@/platform/crashReporter';
import { update } from './persist/actions';
import { storeMigrationConfig } from './persist/migrate';
import { persistStore } from './persist/persistStore';
import { rootReducer } from './rootReducer';
import { initialState, type RootState } from './slices';
import { thunkMiddleware } from './thunk';
import { watchers } from './watchers';

/** Each domain's watchers run on their own: one that fails leaves the others alive. */
function* watchAll() {
  for (const watch of watchers) yield spawn(watch);
}

function buildStore(preloaded: Partial<RootState>) {
  const sagas = createSagaMiddleware({ onError: error => crashReporter.captureException(error) });
  const store = createStore(
    rootReducer,
    { ...initialState, ...preloaded },
    applyMiddleware(thunkMiddleware, sagas),
  );
  sagas.run(watchAll);
  persistStore(store, storeMigrationConfig, () => store.dispatch(update({ isHydrated: true })));
  return store;
}

export type AppStore = ReturnType<typeof buildStore>;
let store: AppStore | undefined;

/** Creates the store of this process, in place of one that was there. */
export function createAppStore(preloaded: Partial<RootState> = {}) {
  store = buildStore(preloaded);
  return store;
}

export const getStore = () => store ?? createAppStore();
