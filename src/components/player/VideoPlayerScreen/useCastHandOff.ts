import { useEffect } from 'react';
import { isOffAir, isOnAir } from '@/api/contentModel';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useOnMount } from '@/components/hooks/useOnMount';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastVideoSessionId, isCastConnected } from '@/store/chromecast/selectors';
import { hasEndedOnReceiver, isPlayingOnReceiver } from '@/store/chromecast/videoSelectors';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { VideoActions } from '@/store/video/actions';
import type { Video } from '@/store/video/types';

/** Hands the video to a connected receiver, and takes it back when the connection drops. */
export function useCastHandOff(sessionId: string, video?: Video) {
  const store = useAppStore();
  const isConnected = useAppSelector(isCastConnected);
  const canPlay = !isOffAir(video);

  useOnMount(() => {
    const castSessionId = getChromecastVideoSessionId(store.getState());
    if (canPlay && isConnected && castSessionId !== sessionId) {
      store.dispatch(ChromecastControllerActions.start({ sessionId }));
    }
  });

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
  useReceiverPosition(sessionId, video);
}

/** The receiver plays on: neither the next cast nor the player may start from the old position. */
function useReceiverPosition(sessionId: string, video?: Video) {
  const store = useAppStore();
  const isOnReceiver = useAppSelector(state => isPlayingOnReceiver(state, video?.id));
  // A film that has ended on the TV must not start over by itself on the phone.
  const hasEnded = useAppSelector(state => hasEndedOnReceiver(state, video?.id)) && !isOnAir(video);

  useEffect(() => {
    if (!isOnReceiver && !hasEnded) return;
    GoogleCastManager.clearWatchProgress();
    const { choices } = store.getState().video.sessions[sessionId] ?? {};
    store.dispatch(
      VideoActions.updateVideoSessionSuccess({
        sessionId,
        // The backend has the new one.
        resumePosition: undefined,
        choices: { ...choices, isPaused: hasEnded, isNextDue: false },
      }),
    );
  }, [store, sessionId, isOnReceiver, hasEnded]);
}
