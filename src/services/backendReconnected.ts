import { createSignal } from '@/utils/signal';

/** Fires when the backend is reachable again, so that screens can repeat failed requests. */
export const backendReconnected = createSignal<void>();
