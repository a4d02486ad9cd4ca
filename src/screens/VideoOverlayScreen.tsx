import { useEffect } from 'react';
import { useCloseOnBack } from '@/components/hooks/useCloseOnBack';
import { useVideoSessionId } from '@/components/hooks/useVideoSessionId';
import { LoadError, lazyComponent } from '@/components/ui/Lazy';
import { Loader } from '@/components/ui/Loader';
import {
  BOTTOM_TABS_HIDDEN,
  getPlayerModalId,
  type NavigationProps,
  TOP_BAR_HIDDEN,
} from '@/navigation';
import { getStore } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';
import { areas } from './areas';
import { getGoBack } from './getGoBack';

const resetCurrentVideo = () => void getStore().dispatch(VideoActions.resetCurrentVideo());

const VideoOverlay = lazyComponent(
  areas.video,
  module => module.VideoOverlay,
  (status, props: NavigationProps) => <Fallback {...status} {...props} />,
);

/** Ends the current video when the player closes, which can be before its chunk has loaded. */
export function VideoOverlayScreen(props: NavigationProps) {
  // A video that is replaced or closed at once never gets a screen to release its id.
  useVideoSessionId(useAppSelector(state => state.video.currentVideo?.sessionId));
  useEffect(
    () => () => {
      // In a browser, the next player can open while this one is still sliding out.
      if (!getPlayerModalId()) resetCurrentVideo();
    },
    [],
  );
  return <VideoOverlay {...props} />;
}

VideoOverlayScreen.options = { bottomTabs: BOTTOM_TABS_HIDDEN, topBar: TOP_BAR_HIDDEN };

interface FallbackProps extends NavigationProps {
  hasFailed: boolean;
  retry: () => void;
}

function Fallback({ hasFailed, retry, ...props }: FallbackProps) {
  const hasVideo = useAppSelector(state => state.video.currentVideo !== undefined);
  // The mini player's host is always open, so it must neither cover the app nor be dismissed.
  const isPermanent = props.navigationType === 'overlay';
  useCloseOnBack(isPermanent && hasVideo, resetCurrentVideo);
  if (isPermanent && !hasVideo) return null;
  if (!hasFailed) return <Loader />;
  const goBack = isPermanent ? resetCurrentVideo : getGoBack(props);
  return <LoadError onRetry={retry} onBack={goBack} fullScreen />;
}
