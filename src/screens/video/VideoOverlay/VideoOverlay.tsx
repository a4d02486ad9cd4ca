import { useEffect } from 'react';
import { useVideoSessionId } from '@/components/hooks/useVideoSessionId';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';
import { MiniPlayerHost } from './MiniPlayerHost';
import { ModalHost } from './ModalHost';
import { useLoadingStep } from './useLoadingStep';

/**
 * Hosts the video screen for the current video. It is opened as a modal for each video or, with the
 * mini player on, once as an overlay that stays above the app.
 */
export function VideoOverlay({
  componentId,
  navigationType,
}: ScreenComponentProps<typeof Screens.VIDEO_OVERLAY>) {
  const dispatch = useAppDispatch();
  const video = useAppSelector(state => state.video.currentVideo);
  const isLoading = useLoadingStep(video);
  // A video that is replaced at once never gets a screen to release its id.
  useVideoSessionId(video?.sessionId);
  useEffect(() => () => void dispatch(VideoActions.resetCurrentVideo()), [dispatch]);

  const Host = navigationType === 'overlay' ? MiniPlayerHost : ModalHost;
  return <Host componentId={componentId} video={video} isLoading={isLoading} />;
}
