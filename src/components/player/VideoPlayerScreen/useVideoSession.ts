import { useCallback, useEffect, useRef, useState } from 'react';
import {
  type ContentId,
  getContentType,
  IncludePlaybackDetailsType,
  isOffAir,
  isOnAir,
} from '@/api/contentModel';
import { PAGE_SIZES } from '@/api/pageSizes';
import { hasStreamInfo } from '@/api/video';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { useVideoSessionId } from '@/components/hooks/useVideoSessionId';
import { WebSocketManager } from '@/services/realtime';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { pubnubChannels } from '@/store/realtime';
import { VideoActions } from '@/store/video/actions';
import { VideoSelectors } from '@/store/video/selectors';
import type { Video, VideoSession, VideoSessionRequest } from '@/store/video/types';
import type { PlayNextRequest } from '../PlayerView';
import type { VideoPlayerScreenProps } from './types';

/** The match that the video was opened for; in a playlist, each further video has its own. */
function getMatchId({ matchId, eventInfo }: VideoPlayerScreenProps, video?: Partial<Video>) {
  const isFirst = video?.id === undefined || String(video.id) === String(eventInfo.id);
  // A link does not name the match.
  return matchId ?? ((isFirst && eventInfo.stats) || video?.stats)?.id;
}

/** Requests the screen's session, with its football match, and keeps it current. */
export function useVideoSession(props: VideoPlayerScreenProps) {
  const { sessionId, eventInfo, adConfig } = props;
  const store = useAppStore();
  const [getVideoSession] = useState(VideoSelectors.makeGetVideoSession);
  // The inline player reuses its session id, and must not start on the previous stream URLs.
  const [staleSession] = useState(() => getVideoSession(store.getState(), sessionId));
  const storedSession = useAppSelector(state => getVideoSession(state, sessionId));
  const session = storedSession === staleSession ? undefined : storedSession;

  /** The latest request for a video, which may have failed. */
  const request = useRef<VideoSessionRequest>(undefined);

  const { playlistId, seasonId, watchlistId, watchlistOwnerId } = eventInfo;
  const shared = {
    includePlaybackDetails: IncludePlaybackDetailsType.URL,
    size: PAGE_SIZES.upNext,
    sessionId,
    playlistId,
    seasonId,
    shouldFetchUpNext: Boolean(playlistId || seasonId),
  };

  function createVideoSession() {
    const { id, type, resumePosition } = eventInfo;
    request.current = {
      ...shared,
      adConfig,
      videoId: id,
      videoType: getContentType(type) ?? type,
      resumePosition,
      watchlistId,
      watchlistOwnerId,
      shouldFetchUpNext: shared.shouldFetchUpNext || Boolean(watchlistId && watchlistOwnerId),
    };
    store.dispatch(VideoActions.createVideoSessionRequest(request.current));
  }

  const playNext = useStableCallback(({ id, type, resumePosition }: PlayNextRequest) => {
    request.current = { ...shared, videoId: id, videoType: type, resumePosition };
    store.dispatch(VideoActions.updateVideoSessionRequest(request.current));
  });

  const reloadVideo = () => store.dispatch(VideoActions.reloadVideoSessionRequest({ sessionId }));

  function retry() {
    if (!request.current) return;
    // After a failed play-next, the session still has the streams of the video before.
    const isLoaded = String(session?.identifier.videoId) === String(request.current.videoId);
    if (isLoaded && session?.streamInfo) reloadVideo();
    else store.dispatch(VideoActions.createVideoSessionRequest(request.current));
  }

  useOnMount(createVideoSession);
  const matchId = getMatchId(props, session?.video);
  useMatchRequest(matchId);
  useVideoSessionId(sessionId);
  useLiveMessages(session?.video);
  useLiveStart(session, reloadVideo);
  // A session that failed without a network would otherwise read "not available" for good.
  useOnFinished(useAppSelector(ConnectionStateSelector.getIsOffline), () => {
    if (session?.error !== undefined && !eventInfo.shouldPlayOffline) retry();
  });
  return { session, matchId, playNext, reloadVideo, retry };
}

/** Requests the streams of an event that goes on air, because it has none before. */
function useLiveStart(
  { video, error, isFetching }: Partial<VideoSession> = {},
  reload: () => void,
) {
  const startedMidRequest = useRef(false);
  useOnFinished(isOffAir(video), () => {
    if (!isOnAir(video)) return;
    // The running request may find the streams itself, and a second one would restart the player.
    if (isFetching) startedMidRequest.current = true;
    else reload();
  });
  useOnFinished(Boolean(isFetching), () => {
    const hasStreams = error === undefined && video && hasStreamInfo(video);
    if (startedMidRequest.current && !hasStreams) reload();
    startedMidRequest.current = false;
  });
}

/** Requests a football match, and again when the network returns if it is still missing. */
function useMatchRequest(matchId: ContentId | undefined) {
  const store = useAppStore();
  const fetchFootballLiveStats = useCallback(() => {
    if (matchId) store.dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
  }, [store, matchId]);
  useEffect(fetchFootballLiveStats, [fetchFootballLiveStats]);
  useOnFinished(useAppSelector(ConnectionStateSelector.getIsOffline), () => {
    if (!FootballLiveStatSelectors.getStoredMatch(store.getState(), matchId))
      fetchFootballLiveStats();
  });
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
