import type { ContentId, EContentType } from '@/api/contentModel';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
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
