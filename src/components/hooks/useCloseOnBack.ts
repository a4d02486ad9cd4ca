import { useEffect } from 'react';
import { useIsConcealed } from '@/components/ui/Concealable';
import { back } from '@/platform/back';
import { useStableCallback } from './useStableCallback';

/** Calls `close` on a back press while `isOpen`. What was opened last closes first. */
export function useCloseOnBack(isOpen: boolean, close: () => void) {
  const isActive = !useIsConcealed() && isOpen;
  const handlePress = useStableCallback(() => {
    close();
    return true;
  });
  useEffect(() => (isActive ? back.onBack(handlePress) : undefined), [isActive, handlePress]);
}
