import { useLayoutEffect } from 'react';
import { navigation } from '@/platform/navigation';
import { useStableCallback } from './useStableCallback';

type Handlers = Parameters<typeof navigation.bind>[1];

/** Subscribes to a screen's navigation events while mounted, and always calls the latest handlers. */
export function useScreenEvents(componentId: string, handlers: Handlers) {
  const getHandlers = useStableCallback(() => handlers);

  useLayoutEffect(() => {
    const events = navigation.bind(componentId, {
      didAppear: () => getHandlers().didAppear?.(),
      didDisappear: () => getHandlers().didDisappear?.(),
      buttonPressed: event => getHandlers().buttonPressed?.(event),
    });
    return () => events.remove();
  }, [componentId, getHandlers]);
}
