import { useEffect, useState } from 'react';
import { navigation } from '@/platform/navigation';

/** Starts as true, because the caller may mount after its screen has appeared. */
export function useIsScreenVisible(componentId: string) {
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    const events = navigation.bind(componentId, {
      didAppear: () => setIsVisible(true),
      didDisappear: () => setIsVisible(false),
    });
    return () => events.remove();
  }, [componentId]);
  return isVisible;
}
