import { useEffect, useRef, useState } from 'react';
import {
  type ContentId,
  type ContentItem,
  isOffAir,
  isOnAir,
  isWatchable,
} from '@/api/contentModel';
import { useIsCovered } from '@/platform/navigation/useIsCovered';
import type { RootState } from '@/store';
import { AccountSelectors } from '@/store/account/selectors';
import { getChromecastState } from '@/store/chromecast/selectors';
import { ChromecastCastStates } from '@/store/chromecast/types';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { ContentSelectors } from '@/store/content/selectors';
import { useAppSelector } from '@/store/hooks';
import { type Video, VideoError, type VideoSession } from '@/store/video/types';
import type { ValueOf } from '@/utils/valueOf';
import type { OpenVideo } from './useOpenVideo';

export const VideoScreenState = {
  OFFLINE: 'OFFLINE',
  OFFLINE_LOADING: 'OFFLINE_LOADING',
  ONLINE_LOADING: 'ONLINE_LOADING',
  LIVE_ENDED: 'LIVE_ENDED',
  LIVE_UPCOMING: 'LIVE_UPCOMING',
  NO_ACCESS: 'NO_ACCESS',
  CHROMECASTING: 'CHROMECASTING',
  WIFI_PLAYBACK_ONLY: 'WIFI_PLAYBACK_ONLY',
  ERROR: 'ERROR',
  PLAYER: 'PLAYER',
} as const;
export type VideoScreenState = ValueOf<typeof VideoScreenState>;

/** The items that the catalogue links to the current video, fetched when the video itself fails. */
function getLinkedContent(state: RootState) {
  const { currentVideo } = state.video;
  return currentVideo && ContentSelectors.getContentsByEventId(state, currentVideo.id);
}

function isCasting(state: RootState) {
  const { isWaitingForCast, castState } = getChromecastState(state);
  const { CONNECTING, CONNECTED } = ChromecastCastStates;
  return isWaitingForCast || castState === CONNECTING || castState === CONNECTED;
}

const isMobileDataForbidden = (state: RootState) =>
  ConnectionStateSelector.getState(state).network.type === 'cellular' &&
  !AccountSelectors.getUserPreferencesState(state).data.videoMobileData;

/**
 * Nothing says whether an event that is off air has yet to begin. Late starts fall into the first
 * half of its scheduled time, and early ends into the second. Without an end date, it has ended.
 */
const isInFirstHalf = ({
  startDate = Number.NaN,
  endDate = Number.NaN,
}: Partial<ContentItem> = {}) => Date.now() < (startDate + endDate) / 2;

/** The first condition that holds decides. */
export function getScreenState(
  state: RootState,
  session: VideoSession | undefined,
  shouldPlayOffline = false,
): VideoScreenState {
  const isStreamed = !shouldPlayOffline;
  if (isStreamed && ConnectionStateSelector.getIsOffline(state)) return VideoScreenState.OFFLINE;
  if (!session) {
    return isStreamed ? VideoScreenState.ONLINE_LOADING : VideoScreenState.OFFLINE_LOADING;
  }
  if (isStreamed && (session.isFetching || getLinkedContent(state)?.isFetching)) {
    return VideoScreenState.ONLINE_LOADING;
  }

  const { video, error } = session;
  if (isOffAir(video)) {
    const hasEnded = video.startDate !== undefined && video.startDate < Date.now();
    return hasEnded ? VideoScreenState.LIVE_ENDED : VideoScreenState.LIVE_UPCOMING;
  }
  if (isStreamed && !isWatchable(video)) {
    const isRefused = error === undefined || error === VideoError.NO_ACCESS;
    return isRefused ? VideoScreenState.NO_ACCESS : VideoScreenState.ERROR;
  }
  if (isCasting(state)) return VideoScreenState.CHROMECASTING;
  if (isStreamed && isMobileDataForbidden(state)) return VideoScreenState.WIFI_PLAYBACK_ONLY;
  if (isStreamed && error !== undefined) return VideoScreenState.ERROR;
  return VideoScreenState.PLAYER;
}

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

/** An event that is no longer available opens the first item linked to it, such as its replay. */
export function useLinkedVideoFallback(
  componentId: string,
  session: VideoSession | undefined,
  openVideo: OpenVideo,
) {
  // Opening a video would close the screen that the user has opened above the player.
  const isCovered = useIsCovered(componentId);
  const linked = useAppSelector(state => getLinkedContent(state)?.contentList[0]);
  const isUnavailable = session?.isFetching === false && session.error === VideoError.NO_ACCESS;
  const hasOpened = useRef(false);
  useEffect(() => {
    if (!isUnavailable || !linked || isCovered || hasOpened.current) return;
    hasOpened.current = true;
    openVideo(linked.id, linked.type);
  }, [isUnavailable, linked, isCovered, openVideo]);
}
