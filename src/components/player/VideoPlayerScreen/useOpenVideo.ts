import { useEffect, useRef } from 'react';
import type { ContentId, EContentType } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { useAppSelector } from '@/store/hooks';
import { VideoError, type VideoSession } from '@/store/video/types';
import { getLinkedContent } from './screenState';
import type { VideoPlayerScreenProps } from './types';

export type OpenVideo = (id: ContentId, type: EContentType) => void;

/** Returns a function that opens another video in the context of the screen's list. */
export function useOpenVideo(props: VideoPlayerScreenProps): OpenVideo {
  return useStableCallback((id, type) => {
    const { componentId, adConfig, matchId, relatedVideoPayload } = props;
    const { playlistId, seasonId, shouldPlayOffline } = props.eventInfo;
    navigateToVideoIfHasAccess(componentId, {
      id,
      type,
      adConfig,
      matchId,
      relatedVideoPayload,
      playlistId,
      seasonId,
      shouldPlayOffline,
    });
  });
}

/** An event that is no longer available opens the first item linked to it, such as its replay. */
export function useLinkedVideoFallback(session: VideoSession | undefined, openVideo: OpenVideo) {
  const linked = useAppSelector(state => getLinkedContent(state)?.contentList[0]);
  const isUnavailable = session?.isFetching === false && session.error === VideoError.NO_ACCESS;
  const hasOpened = useRef(false);
  useEffect(() => {
    if (!isUnavailable || !linked || hasOpened.current) return;
    hasOpened.current = true;
    openVideo(linked.id, linked.type);
  }, [isUnavailable, linked, openVideo]);
}
