import { useCallback, useLayoutEffect, useRef } from 'react';

/** The handler as it is now, under one identity: who is given it does not draw again for it. */
export function useStableCallback<Args extends unknown[], Answer>(
  handler: (...args: Args) => Answer,
) {
  const latest = useRef(handler);
  useLayoutEffect(() => {
    latest.current = handler;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
