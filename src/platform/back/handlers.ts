import type { BackHandler } from './types';

let handlers: BackHandler[] = [];

export function onBack(handler: BackHandler) {
  handlers = [handler, ...handlers];
  return () => {
    handlers = handlers.filter(other => other !== handler);
  };
}

/** False when nobody has dealt with the press, and the user wants to leave. */
export const pressBack = () => handlers.some(handler => handler());
