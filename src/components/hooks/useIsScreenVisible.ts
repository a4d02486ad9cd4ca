import { useState } from 'react';
import { useScreenEvents } from './useScreenEvents';

/** Starts as true, because the caller may mount after its screen has appeared. */
export function useIsScreenVisible(componentId: string) {
  const [isVisible, setIsVisible] = useState(true);
  useScreenEvents(componentId, {
    didAppear: () => setIsVisible(true),
    didDisappear: () => setIsVisible(false),
  });
  return isVisible;
}
