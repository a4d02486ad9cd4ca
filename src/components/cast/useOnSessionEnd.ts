import { useEffect } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { isCastConnected } from '@/store/chromecast/selectors';
import { useAppSelector } from '@/store/hooks';

/** Also calls back at once if no receiver is connected. */
export function useOnSessionEnd(callback: () => void) {
  const isConnected = useAppSelector(isCastConnected);
  const onEnd = useStableCallback(callback);
  useEffect(() => {
    if (!isConnected) onEnd();
  }, [isConnected, onEnd]);
}
