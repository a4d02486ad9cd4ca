import { isContentVod } from '@/api/contentModel';
import { AuthenticationManager } from '@/auth';
import { OrientationManager } from '@/navigation';
import { AnalyticsEvents } from '@/services/analytics';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { LoggerService } from '@/services/logger';
import { isWatched, type PlayerSource, VideoPlayerError } from '@/services/player';
import type { AppStore } from '@/store';
import { ContentActions } from '@/store/content/actions';
import { DownloadActions } from '@/store/download/actions';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { DownloadSelectors } from '@/store/download/selectors';
import { VideoActions } from '@/store/video/actions';
import { stripUrlQueries } from '@/utils/stripUrlQueries';
import type { PlayerEventHandlers, PlayNextRequest } from '../PlayerView';
import type { VideoPlayerScreenProps } from './types';
import type { VideoAnalytics } from './useVideoAnalytics';

const { AudioEvents, VideoEvents } = AnalyticsEvents;
const getDownload = DownloadSelectors.makeGetItemById();

interface Options extends Pick<VideoPlayerScreenProps, 'componentId' | 'sessionId'> {
  store: AppStore;
  analytics: VideoAnalytics;
  getSource: () => PlayerSource | undefined;
  tryNextSource: () => boolean;
  playNext: (request: PlayNextRequest) => void;
}

/** A receiver that connects continues from this position. */
function setCastStart(progress: { currentTime: number; currentDate?: number }) {
  GoogleCastManager.vodWatchProgress = progress.currentTime;
  GoogleCastManager.liveWatchProgress = progress.currentDate ?? null;
}

/** What the screen does when the player reports an event. */
export function getPlayerEvents(options: Options): PlayerEventHandlers {
  const { componentId, sessionId, store, analytics, getSource, tryNextSource, playNext } = options;
  const { dispatch } = store;
  const { track } = analytics;

  /** The video that has played for some seconds, or in which the user has sought. */
  let watchedId: string | undefined;

  /** The copy of a video continues where the user left it, even if that was in the stream. */
  function saveDownloadPosition({ id, type }: Pick<PlayerSource, 'id' | 'type'>, position: number) {
    if (!isContentVod({ type }) || !getDownload(store.getState(), id)) return;
    downloadManagerChunk.current?.DownloadManager.savePosition(id, position);
  }

  return {
    onVideoLoad: () => track(VideoEvents.LOAD),
    onVideoStart: () => track(VideoEvents.START),
    onVideoPaused: () => track(VideoEvents.PAUSE),
    onVideoSeek() {
      watchedId = getSource()?.id;
      track(VideoEvents.SEEK);
    },
    onVideoStalled: () => track(VideoEvents.STALLED),
    onVideoEnded: analytics.trackEnd,
    onAdStarted: ad => track(VideoEvents.AD_STARTED, ad),
    onAdEnded: ad => track(VideoEvents.AD_ENDED, ad),
    onInfoButton: () => track(VideoEvents.SIDEBAR_TAB_INFO),
    onPositionJump: setCastStart,

    onVideoProgress(progress) {
      const source = getSource();
      track(source?.isAudioOnly ? AudioEvents.HEARTBEAT : VideoEvents.HEARTBEAT);
      setCastStart(progress);
      // Not only at the end, because the system may end the app in the background.
      if (source) saveDownloadPosition(source, progress.currentTime);
      watchedId = source?.id;
      analytics.trackMilestones(progress);
    },

    onVideoWatched({ id, type, position, duration }) {
      if (!isContentVod({ type })) return;
      dispatch(ContentActions.updateWatchProgress({ id, type, fraction: position / duration }));
      // A stream can start before its copy's place, which a short look at it must not change.
      if (watchedId !== id && !getSource()?.shouldPlayOffline) return;
      const watchProgress = isWatched(position, duration) ? 0 : position;
      dispatch(DownloadActions.updateItem({ id, watchProgress }));
      saveDownloadPosition({ id, type }, watchProgress);
    },

    onVideoInterrupted({ id, resumePosition, choices }) {
      // After play-next, the session already belongs to another video.
      const playing = store.getState().video.sessions[sessionId]?.identifier;
      if (String(playing?.videoId) !== id) return;
      dispatch(VideoActions.updateVideoSessionSuccess({ sessionId, resumePosition, choices }));
    },

    onVideoError({ error }) {
      const { errorException, description, errorString } = error;
      LoggerService.logError({
        message: stripUrlQueries(
          `VideoPlayerError: ${errorException} ${description || errorString}`,
        ),
        stackTrace: stripUrlQueries(JSON.stringify(error)),
      });
      const code = Number(errorException);
      if (code === VideoPlayerError.VIDEO_ERROR) {
        if (!tryNextSource()) track(VideoEvents.ERROR);
      } else if (code === VideoPlayerError.REFRESH_TOKEN_EXPIRED) {
        track(VideoEvents.ERROR);
        AuthenticationManager.handleExpiredRefreshToken();
      }
    },

    onRequestPlayNextSource(request) {
      playNext(request);
      const isNext = request.indexPosition === 'next';
      track(isNext ? VideoEvents.PLAYLIST_NEXT : VideoEvents.PLAYLIST_PREVIOUS);
    },

    onRequestReload: () => dispatch(VideoActions.reloadVideoSessionRequest({ sessionId })),

    onFullScreenButton({ isFullScreen }) {
      OrientationManager.setFullScreen(!isFullScreen, componentId);
      track(isFullScreen ? VideoEvents.FULLSCREEN_OFF : VideoEvents.FULLSCREEN_ON);
    },

    onAudioTrackChanged: ({ language }) =>
      dispatch(VideoActions.setAudioTrackLanguage({ audioTrackLanguage: language })),
  };
}
