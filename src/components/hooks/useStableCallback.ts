import { useCallback, useLayoutEffect, useRef } from 'react';

/** Returns a function with a stable identity that always calls the latest handler. */
export function useStableCallback<Args extends unknown[], Result>(
  handler: (...args: Args) => Result,
) {
  const latest = useRef(handler);
  useLayoutEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
