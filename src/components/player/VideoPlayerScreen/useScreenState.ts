import { useState } from 'react';
import { isOffAir, isOnAir } from '@/api/contentModel';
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
  const isLive = isOnAir(video);
  const [hasBeenOnAir, setHasBeenOnAir] = useState(isLive);
  if (isLive && !hasBeenOnAir) setHasBeenOnAir(true);

  /** The start that the countdown has reached. */
  const [reachedStart, setReachedStart] = useState<number>();
  function handleUpcomingExpiry() {
    setReachedStart(video?.startDate);
    if (isOffAir(video) && video?.startDate !== reachedStart) reloadVideo();
  }

  const sawStart = reachedStart !== undefined && reachedStart === video?.startDate;
  const isLate = !hasBeenOnAir && (sawStart || isInFirstHalf(video));
  return {
    state: state === VideoScreenState.LIVE_ENDED && isLate ? VideoScreenState.LIVE_UPCOMING : state,
    handleUpcomingExpiry,
  };
}
