// The commands of the cast controller. The receiver's reports are handled in `routing/cast`.
import type { Action } from 'redux';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { EContentType, isContentTypeLive } from '@/api/contentModel';
import { VideoApi } from '@/api/video';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { onLatest } from '@/store/effects';
import type { RootState } from '@/store/slices';
import { VideoActions } from '@/store/video/actions';
import { isLoadedItem } from '@/store/video/isLoadedItem';
import { VideoSelectors } from '@/store/video/selectors';
import { VideoTransformers } from '@/store/video/streams';
import type { Video } from '@/store/video/types';
import {
  ChromecastActions,
  ChromecastControllerActions,
  ChromecastListenerActions,
  ChromecastListenerActionTypes,
  ChromecastControllerActionTypes as Controller,
} from './actions';
import {
  contentTypeFromString,
  DeviceCastState,
  DeviceMediaState,
  parseQueuedItem,
  streamTypeFromString,
} from './device';
import { getMediaInfo } from './mediaInfo';
import {
  getChromecastState,
  getChromecastVideoSessionId,
  getSelectedAudioTrack,
} from './selectors';
import { ChromecastErrors } from './types';

const SESSION_RETRY_DELAY = 3000;
/**
 * Attempts with a count of 0 to 9 wait 3 seconds and try again, and the one with count 10 gives
 * up, so a session has about 30 seconds to load.
 */
const MAX_SESSION_RETRIES = 10;

type Commands = typeof ChromecastControllerActions;
/**
 * The action type of a command, looked up by the name of its creator, so handler payloads follow
 * the creators.
 */
type Command<Name extends keyof Commands> = ReturnType<Commands[Name]>;

/** Resolves to undefined on a failure: the slice then keeps what the receiver last reported. */
export const tryCast = <Result>(operation: () => Promise<Result>) =>
  operation().catch(() => undefined);

/**
 * SET_VIDEO has no entry here: the start flow sends it itself, to update the slice.
 */
export function* chromecastControllerSagas() {
  yield onLatest(Controller.START, handleStart);
  yield onLatest(Controller.RESTART, handleRestart);
  yield onLatest(Controller.PLAY, handlePlay);
  yield onLatest(Controller.PAUSE, handlePause);
  yield onLatest(Controller.SET_SELECTED_AUDIO_TRACK, handleSetSelectedAudioTrack);
  yield onLatest(Controller.SET_SELECTED_TEXT_TRACK, handleSetSelectedTextTrack);
  yield onLatest(Controller.DISCONNECT, handleDisconnect);
  yield onLatest(Controller.SEEK, handleSeek);
  yield onLatest(Controller.DISABLE_TEXT_TRACK, handleDisableTextTrack);
}

/**
 * Matches the user's own disconnect as well as a connection that the device reports as gone.
 * CONNECTING does not match, so a start may run while the connection is being made.
 */
const endsSession = (action: Action & { payload?: unknown }) =>
  action.type === Controller.DISCONNECT ||
  (action.type === ChromecastListenerActionTypes.UPDATE_DEVICE_CAST_STATE &&
    (action.payload === DeviceCastState.NOT_CONNECTED ||
      action.payload === DeviceCastState.NO_DEVICES_AVAILABLE));

function* handleStart({ payload }: Command<'start'>) {
  try {
    // The race cancels the loser: a disconnect during the retry delay or the stream request ends
    // the start, and no load is sent afterwards.
    yield* race([call(startWhenReady, payload), take(endsSession)]);
  } catch {
    // Reached when the retries are used up, the stream request fails, there is nothing to cast or
    // the load itself is rejected.
    yield* put(ChromecastActions.error(ChromecastErrors.CONTENT_NOT_AVAILABLE));
  }
}

/**
 * Waits for the session, records the video in the slice, returns early if the receiver already has
 * it, and otherwise fetches a stream and loads it. An exception is the way to report failure,
 * since `handleStart` turns it into the error state.
 */
function* startWhenReady({ sessionId, restart, retries = 0 }: Command<'start'>['payload']) {
  // Copied now, because on a tablet the player closes and clears its position during the request.
  const { vodWatchProgress, liveWatchProgress, liveSeekableStart } = GoogleCastManager;
  const progress = { vodWatchProgress, liveWatchProgress, liveSeekableStart };
  const session = yield* select(state => VideoSelectors.getVideoSession(state, sessionId));
  if (!session || session.isFetching || !isLoadedItem(session.video)) {
    if (retries >= MAX_SESSION_RETRIES) throw new Error('The video session did not load');
    yield* delay(SESSION_RETRY_DELAY);
    // The retry is a new START action rather than a loop, so the count has to travel in the
    // payload.
    yield* put(ChromecastControllerActions.start({ sessionId, restart, retries: retries + 1 }));
    return;
  }

  const { video, adConfig } = session;
  const { id, type } = video;
  const isLive = isContentTypeLive(type);
  // A live item that is not on air has nothing to load, but START has already set the media state
  // to PENDING, so the real state is fetched.
  if (isLive && !video.live) return void (yield* refreshMediaState());

  // Must come before SET_VIDEO, which writes this video's id into the slice: afterwards
  // `isCastVideo` would compare the video with itself. The receiver is asked only if the slice
  // matches.
  const isSameVideo = (yield* select(isCastVideo, video)) && !(yield* isOtherVideoLoaded(video));
  if ((yield* select(getChromecastVideoSessionId)) !== sessionId) {
    const programmeId = yield* select(getCurrentProgrammeId);
    yield* put(ChromecastControllerActions.setVideo({ id, programmeId, sessionId, type }));
  }
  // When the receiver turns out to be idle, failed or unreachable, the refresh gives false and the
  // flow goes on to a full load.
  if (isSameVideo && !restart && (yield* refreshMediaState())) return;

  const request = { id, type: isLive ? EContentType.LIVE : EContentType.VOD };
  // The `hls` value may be one source or a list. Wrapping it in an array and flattening handles
  // both, and the first source is used; with none, the check below throws.
  const playbackInfo = yield* call(VideoApi.getPlaybackInfo, request);
  // A live event may have only an `hlsUrl`, which the normalised form lists as a stream.
  const [stream] = [
    playbackInfo?.hls ?? VideoTransformers.normalizeStreamData(playbackInfo).hls,
  ].flat();
  const streamType = streamTypeFromString(type);
  const contentType = contentTypeFromString(type);
  if (!stream || !streamType || !contentType) throw new Error('The video has no stream to cast');

  // Read after the request, which may have refreshed the tokens.
  const mediaInfo = yield* select(getMediaInfo, { video, stream, adConfig, progress, restart });
  // Not wrapped in `tryCast`, unlike the other commands, so that a rejected load reaches the catch
  // in `handleStart`.
  yield* call(GoogleCastManager.start, stream.url, streamType, contentType, mediaInfo);
}

const getCurrentProgrammeId = (state: RootState) => state.video.currentVideo?.programmeId;

/**
 * Compares stream types rather than content types, so two content types that share a stream type
 * match. A different programme makes it another item even under the same id.
 */
function isCastVideo(state: RootState, { id, type }: Video) {
  const { videoId, videoType, programmeId } = getChromecastState(state);
  return (
    String(videoId) === String(id) &&
    streamTypeFromString(videoType ?? undefined) === streamTypeFromString(type) &&
    programmeId === getCurrentProgrammeId(state)
  );
}

/** A failed load leaves the previous video on the receiver, and another sender can replace it. */
function* isOtherVideoLoaded({ id }: Video) {
  const item = parseQueuedItem(yield* call(() => tryCast(GoogleCastManager.getQueuedItem)));
  // If the receiver's item is unknown, no other video is assumed and the slice is believed.
  return item !== undefined && String(item.id) !== String(id);
}

/** Replaces the pending state of a start that loads nothing. False if the receiver has no media. */
function* refreshMediaState() {
  const state = yield* call(() => tryCast(GoogleCastManager.getMediaState));
  if (!state) return false;
  yield* put(ChromecastListenerActions.updateDeviceMediaState(state));
  // The report is dispatched even for an idle or failed receiver; the result just tells the caller
  // whether a load is still needed.
  return state !== DeviceMediaState.VIDEO_IDLE && state !== DeviceMediaState.VIDEO_FAILED;
}

/**
 * Reuses the start flow with `restart` set, which skips the check for an already loaded video and
 * begins at 0. Without a stored session there is nothing to reload.
 */
function* handleRestart() {
  const sessionId = yield* select(getChromecastVideoSessionId);
  yield* put(
    sessionId
      ? ChromecastControllerActions.start({ sessionId, restart: true })
      : ChromecastActions.error(ChromecastErrors.CONTENT_NOT_AVAILABLE),
  );
}

/**
 * The manager's methods are passed unbound here and above, so they must not rely on `this`.
 */
const handlePlay = () => tryCast(GoogleCastManager.play);
const handlePause = () => tryCast(GoogleCastManager.pause);
const handleDisconnect = () => tryCast(GoogleCastManager.disconnect);
const handleDisableTextTrack = () => tryCast(GoogleCastManager.disableTextTrack);
const handleSeek = ({ payload }: Command<'seek'>) => tryCast(() => GoogleCastManager.seek(payload));

function* handleSetSelectedAudioTrack({ payload: ids }: Command<'setSelectedAudioTrack'>) {
  if (ids[0] === undefined) return;
  const { selectedTracks, trackMenuData } = yield* select(getChromecastState);
  // Keeps the enabled subtitles on when the audio changes: audio [1] with text track 4 sends [1,
  // 4], or [1] if text tracks are disabled.
  const textId = trackMenuData.textTrackDisabled ? undefined : selectedTracks.selectedTextTrack;
  yield* put(ChromecastListenerActions.updateSelectedAudioTrack(ids[0]));
  // Has to follow the update above, because the selector reads the new id from the slice. In the
  // other order it would give the previous track's language.
  const audioTrackLanguage = yield* select(getSelectedAudioTrack);
  yield* put(VideoActions.setAudioTrackLanguage({ audioTrackLanguage }));
  yield tryCast(() =>
    GoogleCastManager.setActiveTracks(textId === undefined ? ids : [...ids, textId]),
  );
}

function* handleSetSelectedTextTrack({ payload: ids }: Command<'setSelectedTextTrack'>) {
  if (ids[0] === undefined) return;
  // The command itself just enables text tracks in the reducer, so the chosen id is stored through
  // this action.
  yield* put(ChromecastListenerActions.updateSelectedTextTrack(ids[0]));
  yield tryCast(() => GoogleCastManager.setActiveTracks(ids));
}
