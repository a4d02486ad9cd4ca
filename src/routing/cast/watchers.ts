// What the receiver's reports do to the store, the analytics and the open screens.
import { call, put, select, take } from 'typed-redux-saga';
import {
  type ContentId,
  type EContentType,
  IncludePlaybackDetailsType,
  isOffAir,
} from '@/api/contentModel';
import { dismissModal, NavigationState, OrientationManager } from '@/navigation';
import { showErrorAlert } from '@/services/alerts';
import { Analytics, type AnalyticsEventName, AnalyticsEvents } from '@/services/analytics';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { LoggerService } from '@/services/logger';
import { isTablet } from '@/services/utilities';
import type { RootState } from '@/store';
import {
  ChromecastActions,
  ChromecastActionTypes,
  ChromecastControllerActions,
  ChromecastListenerActions,
  ChromecastListenerActionTypes as Listener,
} from '@/store/chromecast/actions';
import { DeviceCastState, DeviceMediaState } from '@/store/chromecast/device';
import { getChromecastState, getChromecastVideoSessionId } from '@/store/chromecast/selectors';
import {
  ChromecastCastStates,
  ChromecastErrors,
  ChromecastTrackTypes,
} from '@/store/chromecast/types';
import { getChromecastEventInfo } from '@/store/chromecast/videoSelectors';
import { chromecastControllerSagas, tryCast } from '@/store/chromecast/watchers';
import { onEvery, onLatest } from '@/store/effects';
import { LOG_OUT_TYPES } from '@/store/logOut';
import { VideoActions, VideoActionTypes } from '@/store/video/actions';
import { VideoSelectors } from '@/store/video/selectors';
import { stripUrlQueries } from '@/utils/stripUrlQueries';

const { VideoEvents } = AnalyticsEvents;

type Reports = typeof ChromecastListenerActions;
/**
 * The action that the named creator returns, so a handler's payload type follows its creator.
 */
type Report<Name extends keyof Reports> = ReturnType<Reports[Name]>;

/**
 * The watchers for the GET_ actions ask the device and put its answer into the store through
 * ChromecastListenerActions, as the reports do. A handler that needs fresh data therefore puts
 * such an action instead of calling the device itself.
 */
export function* ChromecastSagas() {
  yield onEvery(Listener.ON_DEVICE_CAST_STATE_CHANGE, handleDeviceCastStateChange);
  yield onEvery(Listener.ON_DEVICE_MEDIA_STATE_CHANGE, handleDeviceMediaStateChange);
  yield onLatest(Listener.ON_QUEUED_ITEMS_UPDATED, handleQueuedItemsUpdated);
  yield* chromecastControllerSagas();
  yield onLatest(ChromecastActionTypes.GET_ACTIVE_TRACKS, handleGetActiveTracks);
  yield onLatest(ChromecastActionTypes.GET_TRACKS, handleGetTracks);
  yield onLatest(ChromecastActionTypes.ERROR, handleError);
  yield onLatest(ChromecastActionTypes.GET_CAST_STATE, handleGetCastState);
  yield onLatest(ChromecastActionTypes.GET_MEDIA_STATE, handleGetMediaState);
  yield onLatest(VideoActionTypes.CREATE_VIDEO_SESSION_SUCCESS, refreshTracksOnSessionSuccess);
}

export function* SessionSagas() {
  yield onLatest(LOG_OUT_TYPES, handleLogOut);
}

/** A playlist page registers a session id too, but has no session. */
const getOpenVideoSession = (state: RootState) =>
  NavigationState.videoSessionIds
    .map(sessionId => VideoSelectors.getVideoSession(state, sessionId))
    .findLast(session => session !== undefined);

/**
 * Only puts the two requests. The tracks reach the store later, when the device has answered, so a
 * caller cannot read them right after this.
 */
function* requestTracks() {
  yield* put(ChromecastActions.getActiveTracks());
  yield* put(ChromecastActions.getTracks());
}

/**
 * Takes the video from the store at the moment of the call. Without one, the event is still
 * tracked, with undefined fields.
 */
function* trackCastVideo(name: AnalyticsEventName) {
  const video = yield* select(getChromecastEventInfo);
  Analytics.track(name, { id: video?.id, type: video?.type, title: video?.title });
}

/**
 * The store still holds the previous cast state while this runs, because the reported one is
 * written at the end. That makes a failed attempt recognisable: CONNECTING followed by
 * NOT_CONNECTED is an error, while CONNECTED followed by NOT_CONNECTED is an ordinary end.
 */
function* handleDeviceCastStateChange({ payload }: Report<'onDeviceCastStateChange'>) {
  const { castState, videoSessionId } = yield* select(getChromecastState);
  if (payload === DeviceCastState.CONNECTED) {
    yield* requestTracks();
    const sessionId = (yield* select(VideoSelectors.getVideoState)).currentVideo?.sessionId;
    const session = yield* select(VideoSelectors.getVideoSession, sessionId ?? '');
    const { isModal, componentId } = NavigationState;
    // The player of an event hands it to the receiver at its start.
    const isWaiting = isOffAir(session?.video);
    // A phone held upright keeps its player modal open. In landscape or on a tablet the modal
    // closes, unless the event is off air.
    if ((OrientationManager.isLandscape() || isTablet) && isModal && componentId && !isWaiting) {
      dismissModal(componentId);
    }
    // A repeated CONNECTED report for the session that is already being cast must not start it
    // again.
    if (sessionId && sessionId !== videoSessionId) {
      yield* put(ChromecastControllerActions.start({ sessionId }));
    }
  }
  if (payload === DeviceCastState.NOT_CONNECTED && castState === ChromecastCastStates.CONNECTING) {
    yield* put(ChromecastActions.error(ChromecastErrors.CONNECTION_ERROR));
  }
  yield* put(ChromecastListenerActions.updateDeviceCastState(payload));
}

function* handleDeviceMediaStateChange({ payload }: Report<'onDeviceMediaStateChange'>) {
  const { castState } = yield* select(getChromecastState);
  // A failure that arrives when the store no longer says CONNECTED updates the media state but
  // raises no error.
  if (payload === DeviceMediaState.VIDEO_FAILED && castState === ChromecastCastStates.CONNECTED) {
    yield* put(ChromecastActions.error(ChromecastErrors.CONTENT_NOT_AVAILABLE));
  }
  yield* put(ChromecastListenerActions.updateDeviceMediaState(payload));
  if (payload === DeviceMediaState.VIDEO_ENDED) yield* trackCastVideo(VideoEvents.CHROMECAST_END);
  if (payload === DeviceMediaState.VIDEO_STARTED) {
    yield* trackCastVideo(VideoEvents.CHROMECAST_START);
    // The subtitle choice belonged to the previous media.
    yield* put(ChromecastActions.getActiveTracks());
  }
}

/** Adopts a video that was already on the receiver, for example before the app was restarted. */
function* handleQueuedItemsUpdated({ payload: { id, type } }: Report<'onQueuedItemsUpdated'>) {
  // A session request would cancel that of a video that is opening.
  if ((yield* select(getOpenVideoSession))?.isFetching) {
    // Failures end the wait as well. Otherwise a video that could not open would keep the one on
    // the receiver from being adopted.
    yield* take([
      VideoActionTypes.CREATE_VIDEO_SESSION_SUCCESS,
      VideoActionTypes.CREATE_VIDEO_SESSION_FAILURE,
      VideoActionTypes.RELOAD_VIDEO_SESSION_SUCCESS,
      VideoActionTypes.RELOAD_VIDEO_SESSION_FAILURE,
    ]);
  }
  // Checked after the wait, because the video that was opening may have been cast in the meantime.
  // A cast session that is already known needs no adoption.
  if (yield* select(getChromecastVideoSessionId)) return;
  const request = createCastSessionRequest({ id, type });
  yield* put(request);
  // Both actions must carry the same generated id, because refreshTracksOnSessionSuccess compares
  // the id of the finished session with that of the cast one.
  const { sessionId } = request.payload;
  yield* put(ChromecastControllerActions.setVideo({ sessionId, id, type }));
}

/**
 * Returns the action without dispatching it, so that the caller can read the new session id from
 * its payload first.
 */
export function createCastSessionRequest({ id, type }: { id: ContentId; type: EContentType }) {
  return VideoActions.createVideoSessionRequest({
    includePlaybackDetails: IncludePlaybackDetailsType.URL,
    // Without a screen, the session is never open, so the next connection does not cast it.
    sessionId: NavigationState.getUnusedSessionId(),
    videoId: id,
    videoType: type,
  });
}

function* handleError({ payload }: ReturnType<typeof ChromecastActions.error>) {
  const video = yield* select(getChromecastEventInfo);
  yield* trackCastVideo(VideoEvents.CHROMECAST_ERROR);
  showErrorAlert(payload);
  // For event 7 of type LIVE the message ends in "LIVE-7". The queries of URLs are cut from the
  // serialised details before they are logged.
  LoggerService.logError({
    message: `Error for video ${video?.type?.toUpperCase()}-${video?.id}`,
    eventName: 'chromecast.playback.error',
    stackTrace: stripUrlQueries(JSON.stringify({ payload, video })),
  });
}

function* handleGetTracks() {
  const tracks = yield* call(() => tryCast(GoogleCastManager.getTracks));
  // Without an answer the known tracks stay. An empty list is an answer, and replaces them.
  if (tracks) yield* put(ChromecastListenerActions.updateTracks(tracks));
}

function* handleGetActiveTracks() {
  const tracks = yield* call(() => tryCast(GoogleCastManager.getActiveTracks));
  if (!tracks) return;
  // If tracks 1 and 3 are active and 3 is a text track, the selection becomes [1, 3] and the
  // active text track 3. Without a text track an undefined id is put, so an earlier subtitle
  // choice does not linger.
  yield* put(ChromecastListenerActions.updateSelectedTracks(tracks.map(({ id }) => id)));
  const textTrack = tracks.find(({ type }) => type === ChromecastTrackTypes.TEXT);
  yield* put(ChromecastListenerActions.updateActiveTextTrack({ id: textTrack?.id }));
}

/** Catches up with the events that were missed in the background. */
function* handleGetCastState() {
  const reported = yield* call(() => tryCast(GoogleCastManager.getCastState));
  const { castState } = yield* select(getChromecastState);
  // Only a changed state is passed on, because this action runs the whole handler, which can close
  // the player and start casting.
  if (reported && reported !== castState) {
    yield* put(ChromecastListenerActions.onDeviceCastStateChange(reported));
  }
  // An unchanged connection continues from here too, since the media, the tracks and the queue may
  // have changed while the state did not.
  if (reported !== DeviceCastState.CONNECTED) return;
  yield* put(ChromecastActions.getMediaState());
  yield* requestTracks();
  yield tryCast(GoogleCastManager.requestQueuedItems);
}

function* handleGetMediaState() {
  const reported = yield* call(() => tryCast(GoogleCastManager.getMediaState));
  // Updates the state directly instead of putting onDeviceMediaStateChange, so that catching up
  // neither tracks a start or end again nor shows an error.
  if (reported) yield* put(ChromecastListenerActions.updateDeviceMediaState(reported));
}

function* refreshTracksOnSessionSuccess({
  payload,
}: ReturnType<typeof VideoActions.createVideoSessionSuccess>) {
  // Sessions of videos other than the cast one leave the track list alone.
  if (payload.sessionId !== (yield* select(getChromecastVideoSessionId))) return;
  // Empties the list first, so that the previous video's tracks are not offered while the device
  // is being asked, or if it gives no answer.
  yield* put(ChromecastListenerActions.updateTracks([]));
  // A receiver that is already playing would not report its tracks again.
  yield* requestTracks();
}

/** The receiver holds the user's tokens. The log-out has also reset the cast state. */
function* handleLogOut() {
  // A connected receiver is told to disconnect. Another reported state is put back into the store,
  // and without an answer nothing happens.
  const reported = yield* call(() => tryCast(GoogleCastManager.getCastState));
  if (reported === DeviceCastState.CONNECTED) yield* put(ChromecastControllerActions.disconnect());
  else if (reported) yield* put(ChromecastListenerActions.onDeviceCastStateChange(reported));
}
