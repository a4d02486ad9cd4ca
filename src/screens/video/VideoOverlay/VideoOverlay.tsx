import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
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
  const video = useAppSelector(state => state.video.currentVideo);
  const isLoading = useLoadingStep(video);
  const Host = navigationType === 'overlay' ? MiniPlayerHost : ModalHost;
  return <Host componentId={componentId} video={video} isLoading={isLoading} />;
}
