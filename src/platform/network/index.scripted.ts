import type { NetworkPort, Reachability } from './types';

let state: Reachability = { isConnected: true, type: 'wifi' };
const listeners = new Set<(state: Reachability) => void>();

export const network = {
  fetch: async () => state,
  onChange(listener: (state: Reachability) => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  change(next: Partial<Reachability>) {
    state = { ...state, ...next };
    for (const listener of listeners) listener(state);
  },
} satisfies NetworkPort & Record<string, unknown>;
