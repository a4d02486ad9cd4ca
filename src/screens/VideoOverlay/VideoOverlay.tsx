/*
 * Passes the store's current video to the video screen and clears it from the store on unmount.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Screens } from '../../config/screens';
import type { Props } from '../../platform/navigation/types';
import type { RootState } from '../../store';
import { VideoActions } from '../../store/video/actions';
import { placeholder } from '../Placeholder';

const VideoScreen = placeholder(Screens.VIDEO);

/** Hosts the video screen. While it is open, other videos are shown in it. */
export function VideoOverlay(props: Props) {
  const video = useSelector((state: RootState) => state.video.currentVideo);
  const dispatch = useDispatch();
  // Has a cleanup only; `void` keeps it from returning the result of the dispatch.
  useEffect(() => () => void dispatch(VideoActions.setCurrentVideo(undefined)), [dispatch]);
  // The screen's own props come last and win over video fields of the same name.
  return <VideoScreen {...video} {...props} />;
}
