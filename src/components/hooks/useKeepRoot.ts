import { useEffect } from 'react';
import { createSignal } from '@/utils/signal';

let reasons = 0;
export const rootReleased = createSignal<void>();

/** Whether a new navigation root would stop an inline video or discard what the user has typed. */
export const isRootKept = () => reasons > 0;

/** Keeps the root until the returned function is called. Late labels and a new theme then wait. */
export function keepRoot() {
  reasons += 1;
  return () => {
    reasons -= 1;
    rootReleased.send();
  };
}

export function useKeepRoot(isNeeded: boolean) {
  useEffect(() => (isNeeded ? keepRoot() : undefined), [isNeeded]);
}
