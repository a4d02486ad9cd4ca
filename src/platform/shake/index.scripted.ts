import { createSignal } from '@/utils/signal';
import type { ShakePort } from './types';

const shakes = createSignal<void>();

export const shake = {
  onShake: shakes.listen,
  /** Simulates the user shaking the device. */
  simulate: shakes.send,
} satisfies ShakePort & Record<string, unknown>;
