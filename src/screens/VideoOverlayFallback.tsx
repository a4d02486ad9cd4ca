import { useEffect } from 'react';
import { useVideoSessionId } from '@/components/hooks/useVideoSessionId';
import { LoadError, useLazyModule } from '@/components/ui/Lazy';
import { Loader } from '@/components/ui/Loader';
import type { NavigationProps } from '@/navigation';
import { getStore } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';
import { areas } from './areas';
import { getGoBack } from './getGoBack';

const resetCurrentVideo = () => void getStore().dispatch(VideoActions.resetCurrentVideo());

/** Replaces the video overlay until its chunk has loaded. */
export function VideoOverlayFallback(props: NavigationProps) {
  const { hasFailed, retry } = useLazyModule(areas.video);
  const sessionId = useAppSelector(state => state.video.currentVideo?.sessionId);
  // A player that is closed before its chunk has loaded would leave its session registered.
  useVideoSessionId(sessionId);
  // While a current video is set, `navigateToVideo` takes the player to be open.
  useEffect(() => () => (areas.video.current ? undefined : resetCurrentVideo()), []);

  // The mini player's host is always open, so it must neither cover the app nor be dismissed.
  const isPermanent = props.navigationType === 'overlay';
  if (isPermanent && !sessionId) return null;
  if (!hasFailed) return <Loader />;
  const goBack = isPermanent ? resetCurrentVideo : getGoBack(props);
  return <LoadError onRetry={retry} onBack={goBack} fullScreen />;
}
