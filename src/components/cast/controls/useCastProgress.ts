import isEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import type { CastProgress } from '@/platform/cast/types';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { tryCast } from '@/store/chromecast/watchers';

/** The SDK estimates the position locally, so a poll sends nothing to the receiver. */
const POLL_INTERVAL = 500;

export function useCastProgress() {
  const [progress, setProgress] = useState<CastProgress>();
  const pendingSeeks = useRef(0);

  useEffect(() => {
    let isMounted = true;
    async function poll() {
      const current = await tryCast(GoogleCastManager.getProgress);
      if (!isMounted || pendingSeeks.current > 0) return;
      setProgress(previous => (isEqual(previous, current) ? previous : current));
    }
    poll();
    const timer = setInterval(poll, POLL_INTERVAL);
    return () => {
      isMounted = false;
      clearInterval(timer);
    };
  }, []);

  /** Shows the new position at once, so that the thumb does not jump back during the seek. */
  async function seekTo(position: number) {
    setProgress(current => current && { ...current, position });
    pendingSeeks.current++;
    await tryCast(() => GoogleCastManager.seek(position * 1000, false));
    pendingSeeks.current--;
  }

  return { progress, seekTo };
}
