import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { spawn } from 'redux-saga/effects';
import { crashReporter } from '../platform/crashReporter';
import { runDeferred } from './deferred';
import { isLogOut, withoutUser } from './logOut';
import { initialState, type RootAction, type RootState, slicesReducer } from './slices';
import { watchers } from './watchers';

export type { RootState } from './slices';
export type AppStore = ReturnType<typeof createAppStore>;

const rootReducer = (state: RootState = initialState, action: RootAction) =>
  isLogOut(action)
    ? slicesReducer(withoutUser(state), { type: action.type })
    : slicesReducer(state, action);

/** Each domain's watchers run on their own: one that fails leaves the others alive. */
function* watchAll() {
  for (const watch of watchers) yield spawn(watch);
}

export function createAppStore(preloaded: Partial<RootState> = {}) {
  const sagas = createSagaMiddleware({ onError: error => crashReporter.captureException(error) });
  const store = createStore(
    rootReducer,
    { ...initialState, ...preloaded },
    applyMiddleware(runDeferred, sagas),
  );
  sagas.run(watchAll);
  return store;
}

let store: AppStore | undefined;

/** The store of this process, created when it is first asked for. */
export function getStore(): AppStore {
  store ??= createAppStore();
  return store;
}
