import { useEffect, useState } from 'react';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useStableCallback } from '@/components/hooks/useStableCallback';

/** Returns true once a save has succeeded, and calls `leave` a second later. */
export function useSaveSuccess(
  { isLoading, error }: { isLoading: boolean; error?: unknown },
  leave: () => void,
) {
  const [success, setSuccess] = useState(false);
  const onLeave = useStableCallback(leave);
  useOnFinished(isLoading, () => {
    if (!error) setSuccess(true);
  });

  useEffect(() => {
    if (!success) return;
    const timer = setTimeout(onLeave, 1000);
    return () => clearTimeout(timer);
  }, [success, onLeave]);
  return success;
}
