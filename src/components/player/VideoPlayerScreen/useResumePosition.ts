import { useEffect, useState } from 'react';
import { isContentVod } from '@/api/contentModel';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import type { VideoSession } from '@/store/video/types';
import { VideoScreenState } from './screenState';

/**
 * Where the player starts. A message about the connection unmounts it, and an on-demand video then
 * continues from its last progress report.
 */
export function useResumePosition(session: VideoSession | undefined, state: VideoScreenState) {
  const vodId = isContentVod(session?.video) ? session?.video.id : undefined;
  const [leftAt, setLeftAt] = useState<{ vodId: typeof vodId; seconds: number }>();

  useEffect(() => {
    if (vodId === undefined) return;
    // After play-next, the last report belongs to the previous video.
    return () => {
      GoogleCastManager.vodWatchProgress = null;
      setLeftAt(undefined);
    };
  }, [vodId]);

  useEffect(() => {
    const { CHROMECASTING, OFFLINE, WIFI_PLAYBACK_ONLY } = VideoScreenState;
    const seconds = GoogleCastManager.vodWatchProgress;
    const isInterrupted = state === OFFLINE || state === WIFI_PLAYBACK_ONLY;
    if (isInterrupted && vodId !== undefined && seconds) setLeftAt({ vodId, seconds });
    // A receiver plays on, so the backend has the newer position.
    if (state === CHROMECASTING) setLeftAt(undefined);
  }, [state, vodId]);

  return leftAt && leftAt.vodId === vodId ? leftAt.seconds : session?.resumePosition;
}
