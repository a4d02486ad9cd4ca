/*
 * Keeps the app state in a variable that a test sets with change, which also tells the listeners.
 */
import { createSignal } from '@/utils/signal';
import type { AppState, AppStatePort } from './types';

const changes = createSignal<AppState>();
let state: AppState = 'active';

export const appState = {
  current: () => state,
  onChange: changes.listen,
  change(next: AppState) {
    // Set before sending, so that a listener that calls current() gets the new state.
    state = next;
    changes.send(next);
  },
} satisfies AppStatePort & Record<string, unknown>;
