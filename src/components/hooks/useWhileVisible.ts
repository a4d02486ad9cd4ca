import { useEffect, useRef } from 'react';
import { useScreenEvents } from './useScreenEvents';
import { useStableCallback } from './useStableCallback';

/**
 * Returns a function that does nothing once the user has left the screen or opened another one above
 * it. A response can arrive that late, and must not open a screen over the one that they use now.
 */
export function useWhileVisible(componentId: string, callback: () => void) {
  const isVisible = useRef(true);
  useScreenEvents(componentId, {
    didAppear() {
      isVisible.current = true;
    },
    didDisappear() {
      isVisible.current = false;
    },
  });
  useEffect(
    () => () => {
      isVisible.current = false;
    },
    [],
  );
  return useStableCallback(() => {
    if (isVisible.current) callback();
  });
}
