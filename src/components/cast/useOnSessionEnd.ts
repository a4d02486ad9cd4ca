import { useEffect } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { getChromecastState } from '@/store/chromecast/selectors';
import { ChromecastCastStates } from '@/store/chromecast/types';
import { useAppSelector } from '@/store/hooks';

/** Also calls back at once if no receiver is connected. */
export function useOnSessionEnd(callback: () => void) {
  const isConnected = useAppSelector(
    state => getChromecastState(state).castState === ChromecastCastStates.CONNECTED,
  );
  const onEnd = useStableCallback(callback);
  useEffect(() => {
    if (!isConnected) onEnd();
  }, [isConnected, onEnd]);
}
