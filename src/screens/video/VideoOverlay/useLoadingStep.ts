import { useEffect, useState } from 'react';
import { useIsFullScreen } from '@/components/hooks/useIsFullScreen';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import type { CurrentVideo } from '@/store/video/types';

const LOADING_DURATION = 250;
const FULL_SCREEN_LOADING_DURATION = 10;

/** Returns true for a moment after another video is requested. */
export function useLoadingStep(video?: CurrentVideo) {
  const sessionId = video?.sessionId;
  const [loadedSessionId, setLoadedSessionId] = useState<string>();
  const duration = useIsFullScreen() ? FULL_SCREEN_LOADING_DURATION : LOADING_DURATION;
  // The step counts from the request, so the time that the host takes to mount is part of it.
  const getRemainingTime = useStableCallback(() =>
    Math.min(duration, (video?.time ?? 0) + duration - Date.now()),
  );

  useEffect(() => {
    if (!sessionId) return;
    const timer = setTimeout(() => setLoadedSessionId(sessionId), getRemainingTime());
    return () => clearTimeout(timer);
  }, [sessionId, getRemainingTime]);

  return sessionId !== undefined && sessionId !== loadedSessionId;
}
