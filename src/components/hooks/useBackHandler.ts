import { useLayoutEffect } from 'react';
import { back } from '@/platform/back';
import { navigation } from '@/platform/navigation';
import { useStableCallback } from './useStableCallback';

/**
 * Consumes the hardware back button, except while another screen covers this one. If `onPress`
 * returns false, the default handler leaves the screen or the app.
 */
export function useBackHandler(componentId: string, onPress?: () => unknown) {
  const handlePress = useStableCallback(
    () => navigation.isOnTop(componentId) && onPress?.() !== false,
  );
  useLayoutEffect(() => back.onBack(handlePress), [handlePress]);
}
