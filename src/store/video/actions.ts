/*
 * Defines the actions of the video state: the current video, the life of a video session and the
 * choice of audio language. Creating and reloading a session each have a request, a success and a
 * failure, tied together by sessionId. The action union is derived from the creators, so a new
 * creator joins it without a further edit.
 */
import { type ActionOf, createAction } from '@/store/createAction';
import type {
  ChapterMark,
  CurrentVideo,
  StoredVideoSession,
  StreamInfo,
  Video,
  VideoSessionRequest,
} from './types';

export const VideoActionTypes = {
  EMPTY_VIDEO_STATE: '[Video] EMPTY_VIDEO_STATE',
  SET_CURRENT_VIDEO: '[Video] SET_CURRENT_VIDEO',
  RESET_CURRENT_VIDEO: '[Video] RESET_CURRENT_VIDEO',
  CREATE_VIDEO_SESSION_REQUEST: '[Video] CREATE_VIDEO_SESSION_REQUEST',
  CREATE_VIDEO_SESSION_SUCCESS: '[Video] CREATE_VIDEO_SESSION_SUCCESS',
  CREATE_VIDEO_SESSION_FAILURE: '[Video] CREATE_VIDEO_SESSION_FAILURE',
  UPDATE_VIDEO_SESSION_REQUEST: '[Video] UPDATE_VIDEO_SESSION_REQUEST',
  UPDATE_VIDEO_SESSION_SUCCESS: '[Video] UPDATE_VIDEO_SESSION_SUCCESS',
  UPDATE_VIDEO_SESSION_PROGRAMME: '[Video] UPDATE_VIDEO_SESSION_PROGRAMME',
  RELOAD_VIDEO_SESSION_REQUEST: '[Video] RELOAD_VIDEO_SESSION_REQUEST',
  RELOAD_VIDEO_SESSION_SUCCESS: '[Video] RELOAD_VIDEO_SESSION_SUCCESS',
  RELOAD_VIDEO_SESSION_FAILURE: '[Video] RELOAD_VIDEO_SESSION_FAILURE',
  SET_AUDIO_TRACK_LANGUAGE: '[Video] SET_AUDIO_TRACK_LANGUAGE',
} as const;

/**
 * What loading a stream yields, whether the session is created or reloaded.
 */
interface LoadedSession {
  sessionId: string;
  annotations?: ChapterMark[];
  streamInfo: StreamInfo;
  video: Video;
}

/**
 * A new session also carries these settings over from its request, so whoever handles the success
 * does not need the request. A reload does not pass them.
 */
type CreatedSession = LoadedSession &
  Pick<VideoSessionRequest, 'adConfig' | 'playlistId' | 'resumePosition' | 'seasonId'>;

/**
 * The error is unknown because anything can be thrown, so it must be narrowed before its fields
 * are read.
 */
interface FailedSession {
  sessionId: string;
  error: unknown;
}

export const VideoActions = {
  emptyVideoState: () => createAction(VideoActionTypes.EMPTY_VIDEO_STATE),
  setCurrentVideo: (video: CurrentVideo) => createAction(VideoActionTypes.SET_CURRENT_VIDEO, video),
  resetCurrentVideo: () => createAction(VideoActionTypes.RESET_CURRENT_VIDEO),

  createVideoSessionRequest: (request: VideoSessionRequest) =>
    createAction(VideoActionTypes.CREATE_VIDEO_SESSION_REQUEST, request),
  createVideoSessionSuccess: (session: CreatedSession) =>
    createAction(VideoActionTypes.CREATE_VIDEO_SESSION_SUCCESS, session),
  createVideoSessionFailure: (failure: FailedSession) =>
    createAction(VideoActionTypes.CREATE_VIDEO_SESSION_FAILURE, failure),

  /** Switches a session to another video. It ends in the create success or failure. */
  updateVideoSessionRequest: (request: VideoSessionRequest) =>
    createAction(VideoActionTypes.UPDATE_VIDEO_SESSION_REQUEST, request),
  // Any subset of the stored fields may be passed, but sessionId is required to tell which session
  // they belong to.
  updateVideoSessionSuccess: (changes: Partial<StoredVideoSession> & { sessionId: string }) =>
    createAction(VideoActionTypes.UPDATE_VIDEO_SESSION_SUCCESS, changes),

  // It names just the session, so whatever else a reload needs has to come from outside the
  // action.
  reloadVideoSessionRequest: (request: { sessionId: string }) =>
    createAction(VideoActionTypes.RELOAD_VIDEO_SESSION_REQUEST, request),
  reloadVideoSessionSuccess: (session: LoadedSession) =>
    createAction(VideoActionTypes.RELOAD_VIDEO_SESSION_SUCCESS, session),
  reloadVideoSessionFailure: (failure: FailedSession) =>
    createAction(VideoActionTypes.RELOAD_VIDEO_SESSION_FAILURE, failure),

  // An undefined language is accepted, but the key must be given: leaving it out is a type error.
  setAudioTrackLanguage: (selection: { audioTrackLanguage: string | undefined }) =>
    createAction(VideoActionTypes.SET_AUDIO_TRACK_LANGUAGE, selection),
};
export type VideoAction = ActionOf<typeof VideoActions>;
