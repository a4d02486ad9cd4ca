/*
 * Keeps two sessions in state, the requested one and the started one, and hands out a session only
 * when they are the same. Calling play replaces the request at once, which withdraws the old
 * session, and a timer then promotes the new one. The first video goes through the same path on
 * mount.
 */
import { useEffect, useState } from 'react';
import type { ContentId } from '@/api/contentModel';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { NavigationState } from '@/navigation';
import type { AdConfig } from '@/store/video/types';

/**
 * In milliseconds.
 */
const LOADING_DURATION = 10;

export interface EmbeddedVideo {
  id?: ContentId;
  type?: string;
  thumbnailUrl?: string;
  adConfig?: AdConfig;
}

interface Session {
  sessionId: string;
  eventInfo: { id: ContentId; type: string };
  adConfig?: AdConfig;
}

/** Starts a session for each new video, after a loading step in which the previous one unloads. */
export function useEmbeddedVideo(firstVideo: EmbeddedVideo) {
  const [thumbnailUrl, setThumbnailUrl] = useState(firstVideo.thumbnailUrl);
  const [requested, setRequested] = useState<Session>();
  const [started, setStarted] = useState<Session>();

  /** Returns the id of the video's session. */
  const play = useStableCallback(({ id, type, adConfig, thumbnailUrl }: EmbeddedVideo) => {
    // Set before the checks, so an incomplete video still changes the poster.
    setThumbnailUrl(thumbnailUrl);
    if (!id || !type) return undefined;
    // Only the id is compared: the same id with another type or ad configuration keeps its
    // session.
    if (id === requested?.eventInfo.id) return requested.sessionId;
    const sessionId = NavigationState.getUnusedSessionId();
    setRequested({ sessionId, eventInfo: { id, type }, adConfig });
    return sessionId;
  });
  useOnMount(() => void play(firstVideo));

  useEffect(() => {
    if (!requested) return;
    // A further request within the delay clears this timer, so of several quick calls only the
    // last one starts.
    const timer = setTimeout(() => setStarted(requested), LOADING_DURATION);
    return () => clearTimeout(timer);
  }, [requested]);

  // With A started and B just requested, the two differ and session is undefined, so A's player
  // unmounts; after 10 ms both are B. hasVideo also accepts the first video's id, since nothing is
  // requested yet on the first render.
  return {
    session: started === requested ? started : undefined,
    hasVideo: Boolean(requested || firstVideo.id),
    thumbnailUrl,
    play,
  };
}
