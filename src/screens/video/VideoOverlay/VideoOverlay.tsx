import { useEffect } from 'react';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { placeholder } from '@/screens/shell/Placeholder';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';

const VideoScreen = placeholder(Screens.VIDEO);

/** Hosts the video screen; videos that are opened meanwhile replace the current one. */
export function VideoOverlay(props: ScreenComponentProps<typeof Screens.VIDEO_OVERLAY>) {
  const video = useAppSelector(state => state.video.currentVideo);
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(VideoActions.resetCurrentVideo()), [dispatch]);
  // With the mini player on, the host is always open and must not cover the app while idle.
  if (!video && props.navigationType === 'overlay') return null;
  return <VideoScreen {...video} {...props} />;
}
