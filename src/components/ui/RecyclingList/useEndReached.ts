import { useEffect, useRef } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';

interface Options {
  /** The total width of the cells. */
  length: number;
  windowWidth: number;
  canFetchNext: boolean;
  onEndReached?: () => void;
}

const THRESHOLD = 150;

/** Calls `onEndReached` whenever the end gets near, by scrolling or because the list is short. */
export function useEndReached({ length, windowWidth, canFetchNext, onEndReached }: Options) {
  const distance = useRef(0);
  const wasNear = useRef(false);

  function check(scrolled: number) {
    distance.current = scrolled;
    const isNear = scrolled + windowWidth >= length - THRESHOLD;
    if (isNear && !wasNear.current && canFetchNext) onEndReached?.();
    wasNear.current = isNear;
  }

  const checkAgain = useStableCallback(() => {
    wasNear.current = false;
    check(distance.current);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a dropped page does not move the end
  useEffect(checkAgain, [length, canFetchNext]);

  return check;
}
