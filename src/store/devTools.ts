import type { StoreEnhancer } from 'redux';

declare global {
  /** Injected by the Redux DevTools browser extension. */
  var __REDUX_DEVTOOLS_EXTENSION_COMPOSE__:
    | (<Extension extends object>(enhancer: StoreEnhancer<Extension>) => StoreEnhancer<Extension>)
    | undefined;
}

/** Connects the Redux DevTools extension. Production builds strip the `__DEV__` branch. */
export function withDevTools<Extension extends object>(enhancer: StoreEnhancer<Extension>) {
  if (__DEV__) return globalThis.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.(enhancer) ?? enhancer;
  return enhancer;
}
