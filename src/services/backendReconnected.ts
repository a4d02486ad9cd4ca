import { createSignal } from '@/utils/signal';

/** The backend answers again after it was out of reach. */
export const backendReconnected = createSignal<void>();
