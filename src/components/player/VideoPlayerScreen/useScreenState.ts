import { useState } from 'react';
import { type ContentId, isOffAir, isOnAir } from '@/api/contentModel';
import { useAppSelector } from '@/store/hooks';
import type { Video, VideoSession } from '@/store/video/types';
import { getScreenState, isInFirstHalf, VideoScreenState } from './screenState';

interface Options {
  session?: VideoSession;
  video?: Video;
  shouldPlayOffline?: boolean;
  reloadVideo: () => void;
}

/** The state to show, which also tells an event that starts late from one that has ended. */
export function useScreenState({ session, video, shouldPlayOffline, reloadVideo }: Options) {
  const state = useAppSelector(root => getScreenState(root, session, shouldPlayOffline));
  /** The event that was last seen on air. */
  const [airedId, setAiredId] = useState<ContentId>();
  if (video && isOnAir(video) && video.id !== airedId) setAiredId(video.id);

  /** The start that the countdown has reached. */
  const [reachedStart, setReachedStart] = useState<number>();
  function handleUpcomingExpiry() {
    setReachedStart(video?.startDate);
    if (isOffAir(video) && video?.startDate !== reachedStart) reloadVideo();
  }

  const sawStart = reachedStart !== undefined && reachedStart === video?.startDate;
  const isLate = video?.id !== airedId && (sawStart || isInFirstHalf(video));
  return {
    state: state === VideoScreenState.LIVE_ENDED && isLate ? VideoScreenState.LIVE_UPCOMING : state,
    handleUpcomingExpiry,
  };
}
