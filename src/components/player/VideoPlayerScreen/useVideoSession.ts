import { useEffect, useRef, useState } from 'react';
import { getContentType, IncludePlaybackDetailsType } from '@/api/contentModel';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { NavigationState } from '@/navigation';
import { WebSocketManager } from '@/services/realtime';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { pubnubChannels } from '@/store/realtime';
import { VideoActions } from '@/store/video/actions';
import { VideoSelectors } from '@/store/video/selectors';
import type { Video } from '@/store/video/types';
import { isOffAir, isOnAir } from './screenState';
import type { VideoPlayerScreenProps } from './types';

/** The fields that every request to create or update a session has. */
export const SESSION_DEFAULTS = {
  includePlaybackDetails: IncludePlaybackDetailsType.URL,
  size: 20,
};

/** Requests the screen's session, keeps it current, and releases its id on unmount. */
export function useVideoSession({ sessionId, eventInfo, adConfig }: VideoPlayerScreenProps) {
  const store = useAppStore();
  const [getVideoSession] = useState(VideoSelectors.makeGetVideoSession);
  // The inline player reuses its session id, and must not start on the previous stream URLs.
  const [staleSession] = useState(() => getVideoSession(store.getState(), sessionId));
  const storedSession = useAppSelector(state => getVideoSession(state, sessionId));
  const session = storedSession === staleSession ? undefined : storedSession;

  useOnMount(() => {
    const { id, type, playlistId, seasonId, watchlistId, watchlistOwnerId } = eventInfo;
    store.dispatch(
      VideoActions.createVideoSessionRequest({
        ...SESSION_DEFAULTS,
        sessionId,
        adConfig,
        videoId: id,
        videoType: getContentType(type) ?? type,
        playlistId,
        seasonId,
        watchlistId,
        watchlistOwnerId,
        resumePosition: eventInfo.resumePosition,
        shouldFetchUpNext: Boolean(playlistId || seasonId || (watchlistId && watchlistOwnerId)),
      }),
    );
    const hadVideo = staleSession?.video.id && staleSession.video.type;
    if (hadVideo && sessionId !== NavigationState.currentVideoSessionId) {
      store.dispatch(VideoActions.reloadVideoSessionRequest({ sessionId }));
    }
    const matchId = eventInfo.stats?.id;
    if (matchId) store.dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
  });
  useEffect(() => () => NavigationState.removeSessionId(sessionId), [sessionId]);
  useLiveMessages(session?.video);
  useReloadWhenOnAir(sessionId, session?.video);
  return session;
}

/** Lets the "live" and "not live" messages of this video update its catalogue item. */
function useLiveMessages(video?: Partial<Video>) {
  const isThisVideo = useStableCallback((id?: number | string) => String(id) === String(video?.id));
  useEffect(() => {
    const channels = Object.keys(pubnubChannels.liveWithHandlers());
    WebSocketManager.addEventListeners(channels, isThisVideo);
    return () => WebSocketManager.removeEventListeners(channels);
  }, [isThisVideo]);
}

/** An event has no streams before it is on air. */
function useReloadWhenOnAir(sessionId: string, video?: Partial<Video>) {
  const dispatch = useAppDispatch();
  const wasOffAir = useRef(false);
  useEffect(() => {
    if (wasOffAir.current && isOnAir(video)) {
      dispatch(VideoActions.reloadVideoSessionRequest({ sessionId }));
    }
    wasOffAir.current = isOffAir(video);
  }, [dispatch, sessionId, video]);
}
