import { createSignal } from '@/utils/signal';
import { createLock } from './createLock';
import { type OrientationLock, type OrientationPort, Orientations } from './types';

const turns = createSignal<Orientations>();
let appliedLock: OrientationLock | undefined;

export const orientation = {
  ...createLock(lock => {
    appliedLock = lock;
  }),
  heldAs: (): Orientations => Orientations.PORTRAIT,
  onDeviceOrientationChange: turns.listen,
  /** The lock that the system would have received last. */
  getAppliedLock: () => appliedLock,
  /** Simulates the user turning the device. */
  turn: turns.send,
} satisfies OrientationPort & Record<string, unknown>;
