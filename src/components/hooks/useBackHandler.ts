import { useLayoutEffect, useRef } from 'react';
import { back } from '@/platform/back';
import { useScreenEvents } from './useScreenEvents';
import { useStableCallback } from './useStableCallback';

/**
 * Consumes the hardware back button, except while another screen covers this one. If `onPress`
 * returns false, the default handler leaves the screen or the app.
 */
export function useBackHandler(componentId: string, onPress?: () => unknown) {
  const isVisible = useRef(true);
  useScreenEvents(componentId, {
    didAppear() {
      isVisible.current = true;
    },
    didDisappear() {
      isVisible.current = false;
    },
  });
  const handlePress = useStableCallback(() => isVisible.current && onPress?.() !== false);
  useLayoutEffect(() => back.onBack(handlePress), [handlePress]);
}
