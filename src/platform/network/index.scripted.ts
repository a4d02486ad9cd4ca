/*
 * Keeps the network state in memory; `change` merges in a partial state before notifying
 * listeners, so `fetch` already agrees with them.
 */
import { createSignal } from '@/utils/signal';
import type { NetworkPort, Reachability } from './types';

const changes = createSignal<Reachability>();
let state: Reachability = { isConnected: true, type: 'wifi' };

export const network = {
  fetch: async () => state,
  onChange: changes.listen,
  change(next: Partial<Reachability>) {
    state = { ...state, ...next };
    changes.send(state);
  },
} satisfies NetworkPort & Record<string, unknown>;
