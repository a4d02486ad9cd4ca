import { type VideoAction, VideoActionTypes } from './actions';
import type { StoredVideoSession, VideoState } from './types';

export const videoInitialState: VideoState = { sessions: {} };

const withSession = (state: VideoState, id: string, session: Partial<StoredVideoSession>) => ({
  ...state,
  sessions: { ...state.sessions, [id]: session },
});

export function videoReducer(state = videoInitialState, action: VideoAction): VideoState {
  switch (action.type) {
    case VideoActionTypes.EMPTY_VIDEO_STATE:
      return videoInitialState;
    case VideoActionTypes.SET_CURRENT_VIDEO:
      return { ...state, currentVideo: action.payload };
    case VideoActionTypes.RESET_CURRENT_VIDEO: {
      const { currentVideo: _, ...rest } = state;
      return rest;
    }
    case VideoActionTypes.SET_AUDIO_TRACK_LANGUAGE:
      return { ...state, audioTrackLanguage: action.payload.audioTrackLanguage };

    case VideoActionTypes.CREATE_VIDEO_SESSION_REQUEST: {
      const { adConfig, sessionId, playlistId, seasonId, videoId, videoType } = action.payload;
      const identifier = { sessionId, playlistId, seasonId, videoId, videoType };
      return withSession(state, sessionId, { adConfig, identifier, isFetching: true });
    }
    case VideoActionTypes.CREATE_VIDEO_SESSION_SUCCESS: {
      const { sessionId, playlistId, seasonId, ...session } = action.payload;
      const { id: videoId, type: videoType } = session.video;
      const identifier = { sessionId, playlistId, seasonId, videoId, videoType };
      return withSession(state, sessionId, { ...session, identifier, isFetching: false });
    }
    case VideoActionTypes.UPDATE_VIDEO_SESSION_SUCCESS: {
      const { sessionId } = action.payload;
      return withSession(state, sessionId, { ...state.sessions[sessionId], ...action.payload });
    }

    case VideoActionTypes.RELOAD_VIDEO_SESSION_REQUEST: {
      const { sessionId } = action.payload;
      const { error: _, video: __, ...session } = state.sessions[sessionId] ?? {};
      return withSession(state, sessionId, { ...session, isFetching: true });
    }
    case VideoActionTypes.RELOAD_VIDEO_SESSION_SUCCESS: {
      const { sessionId, annotations, streamInfo, video } = action.payload;
      const { error: _, ...session } = state.sessions[sessionId] ?? {};
      const reloaded = { annotations, streamInfo, video, isFetching: false };
      return withSession(state, sessionId, { ...session, ...reloaded });
    }

    case VideoActionTypes.CREATE_VIDEO_SESSION_FAILURE:
    case VideoActionTypes.RELOAD_VIDEO_SESSION_FAILURE: {
      const { sessionId, error } = action.payload;
      return withSession(state, sessionId, {
        ...state.sessions[sessionId],
        isFetching: false,
        error,
      });
    }

    default:
      return state;
  }
}
