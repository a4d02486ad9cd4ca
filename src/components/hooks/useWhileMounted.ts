import { useEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

/**
 * Returns a function that does nothing once the component has unmounted. A response can arrive after
 * the user has left, and a screen pushed from one that is gone would open on another stack.
 */
export function useWhileMounted(callback: () => void) {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useStableCallback(() => {
    if (isMounted.current) callback();
  });
}
