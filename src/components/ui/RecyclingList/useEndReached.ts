import { useEffect, useRef } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';

interface Options {
  /** Of all cells. */
  length: number;
  windowWidth: number;
  hasMoreResults: boolean;
  onEndReached?: () => void;
}

const THRESHOLD = 150;

/** Tells each time that the last cells come near, be it by scrolling or because there are few. */
export function useEndReached({ length, windowWidth, hasMoreResults, onEndReached }: Options) {
  const distance = useRef(0);
  const wasNear = useRef(false);

  function check(scrolled: number) {
    distance.current = scrolled;
    const isNear = scrolled + windowWidth >= length - THRESHOLD;
    if (isNear && !wasNear.current && hasMoreResults) onEndReached?.();
    wasNear.current = isNear;
  }

  const checkAgain = useStableCallback(() => {
    wasNear.current = false;
    check(distance.current);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new page moves the end
  useEffect(checkAgain, [length, hasMoreResults]);

  return check;
}
