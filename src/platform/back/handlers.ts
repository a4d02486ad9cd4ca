import type { BackHandler } from './types';

let handlers: BackHandler[] = [];

export function onBack(handler: BackHandler) {
  // The same function can be registered twice, and each registration is removed on its own.
  const entry = () => handler();
  handlers = [entry, ...handlers];
  return () => {
    handlers = handlers.filter(other => other !== entry);
  };
}

/** Returns false when no handler took the press, so the app should exit. */
export const pressBack = () => handlers.some(handler => handler());
