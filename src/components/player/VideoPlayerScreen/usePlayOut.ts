import { useMemo, useState } from 'react';
import { type ContentId, isOffAir, isOnAir } from '@/api/contentModel';
import type { VideoSession } from '@/store/video/types';

export type PlayOut = Omit<ReturnType<typeof usePlayOut>, 'session'>;

/**
 * Viewers are some time behind a broadcast, so for them an event stays on air until its stream ends.
 */
export function usePlayOut(session: VideoSession | undefined) {
  const [startedId, setStartedId] = useState<ContentId>();
  const { video } = session ?? {};
  const isPlayingOut = isOffAir(video) && video?.id === startedId;
  const shown = useMemo(
    () =>
      session && isPlayingOut ? { ...session, video: { ...session.video, live: true } } : session,
    [session, isPlayingOut],
  );
  return {
    session: shown,
    startStream: () => setStartedId(isOnAir(video) ? video?.id : undefined),
    endStream: () => setStartedId(undefined),
  };
}
