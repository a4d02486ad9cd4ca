/*
 * Keeps what the app knows about casting: connection, playback, the current video and its tracks.
 * Controller commands write the expected outcome at once, and start, play, pause and restart also
 * set the media state to PENDING. Listener actions then replace that with the reported state. Cast
 * and media reports are translated by two helpers, while track actions go through two merge
 * helpers that keep sibling fields. A selection lives in `selectedTracks` and the data for the
 * menus in `trackMenuData`, so a text track change may have to touch both.
 */
import {
  type ChromecastAction,
  ChromecastActionTypes,
  type ChromecastControllerAction,
  type ChromecastListenerAction,
  ChromecastControllerActionTypes as Controller,
  ChromecastListenerActionTypes as Listener,
} from './actions';
import { DeviceCastState, DeviceMediaState } from './device';
import {
  type CastTrack,
  type CastTrackMenuData,
  ChromecastCastStates,
  ChromecastErrors,
  ChromecastMediaStates,
  type ChromecastState,
  ChromecastTrackTypes,
} from './types';

const { BUFFERING, ENDED, PAUSED, PENDING, PLAYING } = ChromecastMediaStates;

/**
 * Also the value that the slice falls back to when devices disappear or the connection ends, so a
 * field added here is reset at those moments as well.
 */
export const chromecastInitialState: ChromecastState = {
  available: false,
  isWaitingForCast: false,
  casting: false,
  playing: false,
  error: '',
  videoEnded: false,
  videoBuffering: false,
  mediaState: null,
  castState: ChromecastCastStates.NO_DEVICES_AVAILABLE,
  videoId: null,
  videoSessionId: null,
  videoType: null,
  selectedTracks: {},
  trackMenuData: {
    selectedTracks: [],
    audioTracks: [],
    textTracks: [],
    tracksById: {},
    textTrackDisabled: true,
  },
};

/**
 * Shared by the report that the video started and by a queue update. The media state is left out
 * because just the first of these sets it.
 */
const CASTING = {
  casting: true,
  playing: true,
  isWaitingForCast: false,
  error: '',
  videoEnded: false,
} as const;
/**
 * The media state becomes ENDED while `videoEnded` stays false, so that `hasEndedOnReceiver` does
 * not take a failure for a video watched to its end. The caller adds the error code.
 */
const FAILED = { playing: false, videoEnded: false, mediaState: ENDED } as const;

function withCastState(state: ChromecastState, castState: DeviceCastState): ChromecastState {
  switch (castState) {
    case DeviceCastState.NO_DEVICES_AVAILABLE:
      // Drops the video, the selections and the track menu together, and `available` goes back to
      // false.
      return chromecastInitialState;
    case DeviceCastState.NOT_CONNECTED: {
      const { trackMenuData } = state;
      // Forgets the video and the selected tracks but carries the track menu over. `castState`
      // comes last because the initial state holds another value for it.
      return { ...chromecastInitialState, available: true, trackMenuData, castState };
    }
    case DeviceCastState.CONNECTING:
      // An earlier error stays in place until the device reports CONNECTED.
      return { ...state, castState };
    case DeviceCastState.CONNECTED:
      return { ...state, available: true, error: '', videoEnded: false, castState };
    default:
      return state;
  }
}

function withMediaState(state: ChromecastState, mediaState: DeviceMediaState): ChromecastState {
  switch (mediaState) {
    case DeviceMediaState.VIDEO_STARTED:
      return { ...state, ...CASTING, videoBuffering: false, mediaState: PLAYING };
    case DeviceMediaState.VIDEO_STARTING:
      // Sets the media state alone; the `videoBuffering` flag belongs to the VIDEO_BUFFERING
      // report.
      return { ...state, mediaState: BUFFERING };
    case DeviceMediaState.VIDEO_ENDED:
      return { ...state, videoEnded: true, mediaState: ENDED };
    case DeviceMediaState.VIDEO_FAILED:
      return { ...state, ...FAILED, casting: false, error: ChromecastErrors.CONTENT_NOT_AVAILABLE };
    case DeviceMediaState.VIDEO_BUFFERING:
      return { ...state, videoBuffering: true, mediaState: BUFFERING };
    case DeviceMediaState.VIDEO_PLAYING:
      return { ...state, playing: true, mediaState: PLAYING };
    case DeviceMediaState.VIDEO_PAUSED:
      return { ...state, videoBuffering: false, mediaState: PAUSED };
    // States without a case, such as VIDEO_IDLE, leave the slice as it was.
    default:
      return state;
  }
}

/**
 * A track that is neither audio nor text appears in `tracksById` alone. If two tracks share an id,
 * the later one wins there.
 */
export const transformTrackData = (tracks: CastTrack[]) => ({
  audioTracks: tracks.filter(({ type }) => type === ChromecastTrackTypes.AUDIO),
  textTracks: tracks.filter(({ type }) => type === ChromecastTrackTypes.TEXT),
  tracksById: Object.fromEntries(tracks.map(track => [track.id, track])),
});

/**
 * Merges one level deep: an update of the track lists keeps the selected ids and the disabled
 * flag.
 */
const withTrackMenu = (state: ChromecastState, changes: Partial<CastTrackMenuData>) => ({
  ...state,
  trackMenuData: { ...state.trackMenuData, ...changes },
});

/**
 * A key that is passed with the value undefined still overwrites, which is how an active text
 * track gets cleared.
 */
const withSelection = (state: ChromecastState, changes: ChromecastState['selectedTracks']) => ({
  ...state,
  selectedTracks: { ...state.selectedTracks, ...changes },
});

export function chromecastReducer(
  state = chromecastInitialState,
  action: ChromecastAction | ChromecastControllerAction | ChromecastListenerAction,
): ChromecastState {
  switch (action.type) {
    case ChromecastActionTypes.ERROR:
      return { ...state, ...FAILED, error: action.payload, isWaitingForCast: false };

    case Listener.ON_QUEUED_ITEMS_UPDATED:
      // The media state is not touched here, so a PENDING start stays pending until a media report
      // arrives.
      return { ...state, ...CASTING };
    case Listener.UPDATE_DEVICE_CAST_STATE:
      return withCastState(state, action.payload);
    case Listener.UPDATE_DEVICE_MEDIA_STATE:
      return withMediaState(state, action.payload);
    case Listener.UPDATE_TRACKS:
      return withTrackMenu(state, transformTrackData(action.payload));
    case Listener.UPDATE_SELECTED_TRACKS:
      // Reporting [7] while the list holds [3] gives [7, 3].
      return withTrackMenu(state, {
        selectedTracks: [...action.payload, ...state.trackMenuData.selectedTracks],
      });
    case Listener.UPDATE_SELECTED_AUDIO_TRACK:
      return withSelection(state, { selectedAudioTrack: action.payload });
    case Listener.UPDATE_SELECTED_TEXT_TRACK:
      return withSelection(state, { selectedTextTrack: action.payload });
    case Listener.UPDATE_ACTIVE_TEXT_TRACK: {
      const { id } = action.payload;
      const selected = withSelection(state, { selectedTextTrack: id });
      // An undefined id means that no text track is active. The comparison is with undefined
      // because 0 is a valid id: subtitle tracks are numbered from 0.
      return withTrackMenu(selected, { textTrackDisabled: id === undefined });
    }

    case Controller.DISCONNECT:
      // An interim state. The video and its tracks stay until a device report such as
      // NOT_CONNECTED resets them.
      return { ...state, castState: ChromecastCastStates.DISCONNECTING };
    case Controller.SET_VIDEO: {
      const { id, type, sessionId, programmeId } = action.payload;
      return { ...state, programmeId, videoId: id, videoSessionId: sessionId, videoType: type };
    }
    // `casting` stays false until the receiver reports the video or a queue update. The video id
    // is not set here, since the saga sends SET_VIDEO once the session has loaded. Retries
    // dispatch this action too, so it must be harmless to repeat.
    case Controller.START:
      return {
        ...state,
        casting: false,
        isWaitingForCast: true,
        error: '',
        videoEnded: false,
        playing: true,
        mediaState: PENDING,
      };
    case Controller.PLAY:
      // `playing` changes before the receiver answers, so the controls respond at once.
      return { ...state, playing: true, videoEnded: false, mediaState: PENDING };
    case Controller.PAUSE:
      return { ...state, playing: false, videoEnded: false, mediaState: PENDING };
    case Controller.RESTART:
      // The saga answers this command with a START or an error, which sets the remaining fields.
      return { ...state, mediaState: PENDING };
    case Controller.SET_SELECTED_TEXT_TRACK:
      // Just enables text tracks; the chosen id arrives with UPDATE_SELECTED_TEXT_TRACK.
      return withTrackMenu(state, { textTrackDisabled: false });
    case Controller.DISABLE_TEXT_TRACK:
      return withTrackMenu(state, { textTrackDisabled: true });

    default:
      return state;
  }
}
