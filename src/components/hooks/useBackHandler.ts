import { useLayoutEffect } from 'react';
import { back } from '@/platform/back';
import { navigation } from '@/platform/navigation';
import { useStableCallback } from './useStableCallback';

/** Consumes the hardware back button, except while another screen covers this one. */
export function useBackHandler(componentId: string, onPress?: () => void) {
  const handlePress = useStableCallback(() => onPress?.());

  useLayoutEffect(() => {
    let isVisible = true;
    const events = navigation.bind(componentId, {
      didAppear() {
        isVisible = true;
      },
      didDisappear() {
        isVisible = false;
      },
    });
    const unsubscribe = back.onBack(() => {
      if (isVisible) handlePress();
      return isVisible;
    });
    return () => {
      events.remove();
      unsubscribe();
    };
  }, [componentId, handlePress]);
}
