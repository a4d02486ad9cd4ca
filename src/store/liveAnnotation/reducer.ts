/*
 * Keeps the annotations of sessions, their last request and a failure flag, under the session id.
 * A request clears the flag, a response replaces the whole session, and live messages are merged
 * into what is stored. The splitting and merging is left to pure transformers, which take the
 * stored session or undefined, so messages may come before the document.
 */
import { keepUnchanged } from '@/utils/merge';
import { type LiveAnnotationAction, LiveAnnotationActionTypes } from './actions';
import { LiveAnnotationTransformers } from './splitHalves';
import type { LiveAnnotationSession, LiveAnnotationState } from './types';

export const liveAnnotationInitialState: LiveAnnotationState = {
  sessions: {},
  requests: {},
  hasFailed: {},
};

const { deleteAnnotations, normalizeData, normalizeLiveUpdateData } = LiveAnnotationTransformers;

const withSession = (
  state: LiveAnnotationState,
  sessionId: string,
  session: LiveAnnotationSession,
) => keepUnchanged(state, { ...state, sessions: { ...state.sessions, [sessionId]: session } });

export function liveAnnotationReducer(
  state = liveAnnotationInitialState,
  action: LiveAnnotationAction,
): LiveAnnotationState {
  switch (action.type) {
    case LiveAnnotationActionTypes.FETCH_REQUEST: {
      const request = action.payload;
      // The stored session is left alone, so earlier annotations stay readable during a reload and
      // after a failure.
      return {
        ...state,
        requests: { ...state.requests, [request.sessionId]: request },
        hasFailed: { ...state.hasFailed, [request.sessionId]: false },
      };
    }
    case LiveAnnotationActionTypes.FETCH_FAILURE:
      return { ...state, hasFailed: { ...state.hasFailed, [action.payload.sessionId]: true } };
    case LiveAnnotationActionTypes.FETCH_SUCCESS:
      return withSession(state, action.payload.sessionId, normalizeData(action.payload));
    case LiveAnnotationActionTypes.ADD_LIVE_ANNOTATION: {
      const { sessionId, liveAnnotations } = action.payload;
      // The stored session is undefined when a message precedes the document, and the transformer
      // then starts one from the message.
      return withSession(
        state,
        sessionId,
        normalizeLiveUpdateData(state.sessions[sessionId], liveAnnotations),
      );
    }
    case LiveAnnotationActionTypes.DELETE_LIVE_ANNOTATION: {
      const { sessionId, liveAnnotations } = action.payload;
      return withSession(
        state,
        sessionId,
        deleteAnnotations(state.sessions[sessionId], liveAnnotations),
      );
    }
    default:
      return state;
  }
}
