import { useEffect } from 'react';
import { isOffAir, isOnAir, isWatchable } from '@/api/contentModel';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import {
  getChromecastMediaState,
  getChromecastVideoSessionId,
  isCastConnected,
} from '@/store/chromecast/selectors';
import { ChromecastMediaStates } from '@/store/chromecast/types';
import { hasEndedOnReceiver, isPlayingOnReceiver } from '@/store/chromecast/videoSelectors';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';
import type { Video } from '@/store/video/types';
import type { VideoPlayerScreenProps } from './types';

/** Hands the video to a connected receiver, and takes it back when the connection drops. */
export function useCastHandOff(props: VideoPlayerScreenProps, video?: Video) {
  const { sessionId, eventInfo, embed = false } = props;
  const store = useAppStore();
  const isConnected = useAppSelector(isCastConnected);
  // A downloaded copy plays without its item, which may have failed to load.
  const canPlay = (eventInfo.shouldPlayOffline || isWatchable(video)) && !isOffAir(video);
  const start = useStableCallback(() => {
    const castSessionId = getChromecastVideoSessionId(store.getState());
    if (castSessionId !== sessionId) {
      store.dispatch(ChromecastControllerActions.start({ sessionId }));
    }
  });

  const startUnlessInline = useStableCallback(() => {
    if (!embed && isConnected) start();
  });
  // The video may still be loading, or be an event that has yet to start.
  useEffect(() => {
    if (canPlay) startUnlessInline();
  }, [canPlay, startUnlessInline]);
  useIdleReceiver(embed && isConnected && canPlay, start);

  useOnFinished(isConnected, () => {
    if (canPlay) store.dispatch(VideoActions.reloadVideoSessionRequest({ sessionId }));
  });

  // After play-next, the last progress report belongs to the previous video.
  const videoId = video?.id;
  useEffect(() => {
    if (videoId === undefined) return;
    return () => {
      GoogleCastManager.vodWatchProgress = null;
    };
  }, [videoId]);
  useEffect(() => GoogleCastManager.clearWatchProgress, []);
  useReceiverPosition(props, video);
}

/**
 * An inline player starts without the user's choice, so it takes a receiver only if that is idle.
 * `VideoEmbed` starts the channel that the user picks.
 */
function useIdleReceiver(isOffered: boolean, start: () => void) {
  const store = useAppStore();
  useEffect(() => {
    if (!isOffered) return;
    let isCurrent = true;
    async function offer() {
      const item = await GoogleCastManager.getQueuedItem();
      // A video that the user has just opened may still be loading.
      const isPending = getChromecastMediaState(store.getState()) === ChromecastMediaStates.PENDING;
      if (isCurrent && !item && !isPending) start();
    }
    // Without a response, the receiver may be busy.
    offer().catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [isOffered, start, store]);
}

/** The receiver plays on: neither the next cast nor the player may start from the old position. */
function useReceiverPosition({ sessionId, eventInfo }: VideoPlayerScreenProps, video?: Video) {
  const store = useAppStore();
  const isPastProgramme = isOnAir(video) && eventInfo.resumePosition !== undefined;
  const isOnReceiver = useAppSelector(state => isPlayingOnReceiver(state, video?.id));
  // A film that has ended on the TV must not start over by itself on the phone.
  const hasEnded = useAppSelector(state => hasEndedOnReceiver(state, video?.id)) && !isOnAir(video);

  useEffect(() => {
    if (!isOnReceiver && !hasEnded) return;
    GoogleCastManager.vodWatchProgress = null;
    GoogleCastManager.liveWatchProgress = null;
    const { choices, resumePosition } = store.getState().video.sessions[sessionId] ?? {};
    store.dispatch(
      VideoActions.updateVideoSessionSuccess({
        sessionId,
        // The backend has a film's new one, but not that of a past programme.
        resumePosition: isPastProgramme ? resumePosition : undefined,
        choices: { ...choices, isPaused: hasEnded, isNextDue: false },
      }),
    );
  }, [store, sessionId, isOnReceiver, hasEnded, isPastProgramme]);
}
