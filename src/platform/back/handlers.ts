import type { BackHandler } from './types';

let handlers: BackHandler[] = [];

export function onBack(handler: BackHandler) {
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter(other => other !== handler);
  };
}

/** Returns false when no handler took the press, so the app should exit. */
export const pressBack = () => handlers.some(handler => handler());
