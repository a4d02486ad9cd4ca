/*
 * Defines the cast actions in three groups: general ones, events of the cast device and commands
 * of the user. Each group has a table of type strings, creators that tie a string to its payload,
 * and a union derived from those creators. The cast state and the media state each have an ON_
 * action and an UPDATE_ action with the same payload type, so code that handles one of them does
 * not receive the other.
 */
import type { ContentId } from '@/api/contentModel';
import { type ActionOf, createAction } from '@/store/createAction';
import type { DeviceCastState, DeviceMediaState } from './device';
import type { CastQueuedItem, CastTrack, CastTrackId, ChromecastErrors } from './types';

export const ChromecastActionTypes = {
  ERROR: '[Chromecast] ERROR',
  GET_TRACKS: '[Chromecast] GET_TRACKS',
  GET_ACTIVE_TRACKS: '[Chromecast] GET_ACTIVE_TRACKS',
  GET_CAST_STATE: '[Chromecast] GET_CAST_STATE',
  GET_MEDIA_STATE: '[Chromecast] GET_MEDIA_STATE',
} as const;

export const ChromecastActions = {
  // The payload is the code itself, not an object around it. During a cast, the tests expect
  // connectionError to stop playing and to set the media state to ENDED.
  error: (code: ChromecastErrors) => createAction(ChromecastActionTypes.ERROR, code),
  getTracks: () => createAction(ChromecastActionTypes.GET_TRACKS),
  getActiveTracks: () => createAction(ChromecastActionTypes.GET_ACTIVE_TRACKS),
  getCastState: () => createAction(ChromecastActionTypes.GET_CAST_STATE),
  getMediaState: () => createAction(ChromecastActionTypes.GET_MEDIA_STATE),
};
/**
 * Adding a creator above extends this union, so the types of code that handles it follow.
 */
export type ChromecastAction = ActionOf<typeof ChromecastActions>;

/** Events from the cast SDK. */
export const ChromecastListenerActionTypes = {
  ON_DEVICE_CAST_STATE_CHANGE: '[Chromecast Listener] ON_DEVICE_CAST_STATE_CHANGE',
  ON_DEVICE_MEDIA_STATE_CHANGE: '[Chromecast Listener] ON_DEVICE_MEDIA_STATE_CHANGE',
  UPDATE_DEVICE_CAST_STATE: '[Chromecast Listener] UPDATE_DEVICE_CAST_STATE',
  UPDATE_DEVICE_MEDIA_STATE: '[Chromecast Listener] UPDATE_DEVICE_MEDIA_STATE',
  ON_QUEUED_ITEMS_UPDATED: '[Chromecast Listener] ON_QUEUED_ITEMS_UPDATED',
  UPDATE_TRACKS: '[Chromecast Listener] UPDATE_TRACKS',
  UPDATE_SELECTED_TRACKS: '[Chromecast Listener] UPDATE_SELECTED_TRACKS',
  UPDATE_SELECTED_AUDIO_TRACK: '[Chromecast Listener] UPDATE_SELECTED_AUDIO_TRACK',
  UPDATE_SELECTED_TEXT_TRACK: '[Chromecast Listener] UPDATE_SELECTED_TEXT_TRACK',
  UPDATE_ACTIVE_TEXT_TRACK: '[Chromecast Listener] UPDATE_ACTIVE_TEXT_TRACK',
} as const;

export const ChromecastListenerActions = {
  onDeviceCastStateChange: (state: DeviceCastState) =>
    createAction(ChromecastListenerActionTypes.ON_DEVICE_CAST_STATE_CHANGE, state),
  onDeviceMediaStateChange: (state: DeviceMediaState) =>
    createAction(ChromecastListenerActionTypes.ON_DEVICE_MEDIA_STATE_CHANGE, state),
  // During a cast, NOT_CONNECTED resets the cast but keeps the track menu and leaves casting
  // available. NO_DEVICES_AVAILABLE restores the whole initial state.
  updateDeviceCastState: (state: DeviceCastState) =>
    createAction(ChromecastListenerActionTypes.UPDATE_DEVICE_CAST_STATE, state),
  // The device's values are not stored as they come: VIDEO_STARTED leads to the media state
  // PLAYING and VIDEO_PAUSED to PAUSED, while VIDEO_IDLE changes nothing during a cast.
  updateDeviceMediaState: (state: DeviceMediaState) =>
    createAction(ChromecastListenerActionTypes.UPDATE_DEVICE_MEDIA_STATE, state),
  onQueuedItemsUpdated: (item: CastQueuedItem) =>
    createAction(ChromecastListenerActionTypes.ON_QUEUED_ITEMS_UPDATED, item),
  // Carries audio and subtitle tracks in one list, told apart by their type.
  updateTracks: (tracks: CastTrack[]) =>
    createAction(ChromecastListenerActionTypes.UPDATE_TRACKS, tracks),
  // Takes ids without their kind, so an audio id and a subtitle id can stand in the same list.
  updateSelectedTracks: (ids: CastTrackId[]) =>
    createAction(ChromecastListenerActionTypes.UPDATE_SELECTED_TRACKS, ids),
  // Takes a single id, unlike the controller's action for audio, which takes a list. After a
  // selection of [5], audio track 3 gives the selected tracks [5, 3].
  updateSelectedAudioTrack: (id: CastTrackId) =>
    createAction(ChromecastListenerActionTypes.UPDATE_SELECTED_AUDIO_TRACK, id),
  updateSelectedTextTrack: (id: CastTrackId) =>
    createAction(ChromecastListenerActionTypes.UPDATE_SELECTED_TEXT_TRACK, id),
  /** The subtitles that the receiver shows; no id means none. */
  updateActiveTextTrack: (track: { id?: CastTrackId }) =>
    createAction(ChromecastListenerActionTypes.UPDATE_ACTIVE_TEXT_TRACK, track),
};
export type ChromecastListenerAction = ActionOf<typeof ChromecastListenerActions>;

/** User actions on the cast controls. */
export const ChromecastControllerActionTypes = {
  START: '[Chromecast Controller] START',
  RESTART: '[Chromecast Controller] RESTART',
  PLAY: '[Chromecast Controller] PLAY',
  PAUSE: '[Chromecast Controller] PAUSE',
  DISCONNECT: '[Chromecast Controller] DISCONNECT',
  SET_SELECTED_AUDIO_TRACK: '[Chromecast Controller] SET_SELECTED_AUDIO_TRACK',
  SET_SELECTED_TEXT_TRACK: '[Chromecast Controller] SET_SELECTED_TEXT_TRACK',
  SEEK: '[Chromecast Controller] SEEK',
  DISABLE_TEXT_TRACK: '[Chromecast] DISABLE_TEXT_TRACK',
  SET_VIDEO: '[Chromecast] SET_VIDEO',
} as const;

export const ChromecastControllerActions = {
  // Only the session id is required. A caller that leaves out restart or retries sends them as
  // undefined, so the handler has to cope with that.
  start: (request: { sessionId: string; restart?: boolean; retries?: number }) =>
    createAction(ChromecastControllerActionTypes.START, request),
  restart: () => createAction(ChromecastControllerActionTypes.RESTART),
  play: () => createAction(ChromecastControllerActionTypes.PLAY),
  // The command alone does not make the state PAUSED. It gives PENDING, and PAUSED comes with the
  // device's VIDEO_PAUSED.
  pause: () => createAction(ChromecastControllerActionTypes.PAUSE),
  disconnect: () => createAction(ChromecastControllerActionTypes.DISCONNECT),
  // A list even for one track, so a single id must be wrapped, as in [3].
  setSelectedAudioTrack: (ids: CastTrackId[]) =>
    createAction(ChromecastControllerActionTypes.SET_SELECTED_AUDIO_TRACK, ids),
  setSelectedTextTrack: (ids: CastTrackId[]) =>
    createAction(ChromecastControllerActionTypes.SET_SELECTED_TEXT_TRACK, ids),
  // The number is the payload itself, in milliseconds, so a position of 90 seconds is sent as
  // 90000.
  seek: (offsetMs: number) => createAction(ChromecastControllerActionTypes.SEEK, offsetMs),
  // Needs no id, as it names no track to show. Its type string begins with [Chromecast], as does
  // that of setVideo, so match controller actions by their constants and not by a common prefix.
  disableTextTrack: () => createAction(ChromecastControllerActionTypes.DISABLE_TEXT_TRACK),
  // Adds the session to the queued item's id and type. The reducer keeps that session as
  // videoSessionId, which ties the video to the cast it was set for.
  setVideo: (video: CastQueuedItem & { sessionId: string; programmeId?: ContentId }) =>
    createAction(ChromecastControllerActionTypes.SET_VIDEO, video),
};
export type ChromecastControllerAction = ActionOf<typeof ChromecastControllerActions>;
