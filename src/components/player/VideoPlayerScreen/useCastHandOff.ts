import { useEffect } from 'react';
import { isOffAir } from '@/api/contentModel';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useOnMount } from '@/components/hooks/useOnMount';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { ChromecastControllerActions } from '@/store/chromecast/actions';
import { getChromecastVideoSessionId, isCastConnected } from '@/store/chromecast/selectors';
import { isPlayingOnReceiver } from '@/store/chromecast/videoSelectors';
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
  // The receiver plays on, so the next cast must not start from the local position again.
  const isOnReceiver = useAppSelector(state => isPlayingOnReceiver(state, video?.id));
  useEffect(() => {
    if (isOnReceiver) GoogleCastManager.clearWatchProgress();
  }, [isOnReceiver]);

  useEffect(() => GoogleCastManager.clearWatchProgress, []);
}
