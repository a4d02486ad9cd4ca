/*
 * Tracks open holds by object identity, so ending one twice does not end another.
 */
import type { KeepAwakePort } from './types';

const holds = new Set<object>();

export const keepAwake = {
  hold() {
    const hold = {};
    holds.add(hold);
    return () => void holds.delete(hold);
  },
  isHeld: () => holds.size > 0,
} satisfies KeepAwakePort & Record<string, unknown>;
